import { useEffect, useState } from 'react';
import type { Answers } from '../../../core/exams/examDraft';
import { useLearner } from '../../../core/learner';
import { rootNavigationRef } from '../../../core/rootNavigation';
import type { AcademyRoutes } from '../../../core/routes';

export type ExamPage =
  | { screen: 'PaperRunner'; params: NonNullable<AcademyRoutes['PaperRunner']> }
  | { screen: 'MockSet'; params: NonNullable<AcademyRoutes['MockSet']> };

interface GuestExam {
  /** Of the paper or the mock exam. */
  examId: string;
  page: ExamPage;
  answers: Answers;
}

let waiting: GuestExam | null = null;
let stopWatching = () => {};

/** Opens the page again as soon as the learner has come in. */
function reopen(): void {
  const isIn = rootNavigationRef.getRootState()?.routes.at(-1)?.name === 'Main';
  if (!waiting || !isIn || useLearner.getState().status !== 'authenticated') return;
  stopWatching();
  const page = { ...waiting.page, initial: false } as const;
  rootNavigationRef.navigate('Main', { screen: 'Academy', params: page });
}

/** Signing in opens every screen anew: what a guest has answered until then waits here for the learner. */
export function keepGuestExam(exam: GuestExam): void {
  forget();
  waiting = exam;
  stopWatching = rootNavigationRef.addListener('state', reopen);
}

function forget(): void {
  stopWatching();
  waiting = null;
}

/** Who was a guest until they wanted to hand in goes on with these answers. */
export function useGuestAnswers(examId: string, userId: string): Answers {
  const [answers] = useState<Answers>(() =>
    userId !== '' && waiting?.examId === examId ? waiting.answers : {},
  );
  useEffect(() => {
    if (userId !== '') forget();
    return () => {
      // Whoever leaves without signing in is not led back here later.
      if (useLearner.getState().status === 'guest') forget();
    };
  }, [userId]);
  return answers;
}
