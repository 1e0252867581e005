import { useLearner } from '../../../core/learner';
import { rootNavigationRef } from '../../../core/rootNavigation';
import type { AcademyRoutes } from '../../../core/routes';
import type { Answers } from './paperDraft';

interface GuestPaper {
  params: NonNullable<AcademyRoutes['PaperRunner']>;
  answers: Answers;
}

let waiting: GuestPaper | null = null;
let stopWatching = () => {};

/** Opens the paper again as soon as the learner has come in. */
function reopen(): void {
  const isIn = rootNavigationRef.getRootState()?.routes.at(-1)?.name === 'Main';
  if (!waiting || !isIn || useLearner.getState().status !== 'authenticated') return;
  stopWatching();
  const { params } = waiting;
  const page = { screen: 'PaperRunner', params, initial: false } as const;
  rootNavigationRef.navigate('Main', { screen: 'Academy', params: page });
}

/** Signing in opens every screen anew: what a guest has answered until then waits here for the learner. */
export function keepGuestPaper(paper: GuestPaper): void {
  forgetGuestPaper();
  waiting = paper;
  stopWatching = rootNavigationRef.addListener('state', reopen);
}

export function forgetGuestPaper(): void {
  stopWatching();
  waiting = null;
}

export const guestAnswers = (paperId: string): Answers =>
  waiting?.params.paperId === paperId ? waiting.answers : {};
