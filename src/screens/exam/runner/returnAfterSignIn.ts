import { useEffect } from 'react';
import { useLearner } from '../../../core/learner';
import { rootNavigationRef } from '../../../core/rootNavigation';
import type { AcademyRoutes } from '../../../core/routes';

export type ExamPage =
  | { screen: 'PaperRunner'; params: NonNullable<AcademyRoutes['PaperRunner']> }
  | { screen: 'MockSet'; params: NonNullable<AcademyRoutes['MockSet']> };

let waiting: ExamPage | null = null;
let stopWatching = () => {};

/** Opens the page again once the learner is signed in. */
function reopen(): void {
  const isIn = rootNavigationRef.getRootState()?.routes.at(-1)?.name === 'Main';
  if (!waiting || !isIn || useLearner.getState().status !== 'authenticated') return;
  stopWatching();
  const page = { ...waiting, initial: false } as const;
  rootNavigationRef.navigate('Main', { screen: 'Academy', params: page });
}

/** Signing in mounts every screen anew. Remembers that the learner wants to go on with this page. */
export function returnAfterSignIn(page: ExamPage): void {
  forget();
  waiting = page;
  stopWatching = rootNavigationRef.addListener('state', reopen);
}

function forget(): void {
  stopWatching();
  waiting = null;
}

/** A learner who leaves the exam without signing in is not led back later. */
export function useReturnAfterSignIn(userId: string): void {
  useEffect(() => {
    if (userId !== '') forget();
    return () => {
      if (useLearner.getState().status === 'guest') forget();
    };
  }, [userId]);
}
