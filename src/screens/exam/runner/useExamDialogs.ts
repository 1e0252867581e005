import { useEffect, useRef } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { appAlert } from '../../../ui/alerts';
import { useGoBack } from '../../../ui/useGoBack';
import type { ExamRun } from './useExamRun';

interface Visit {
  run: ExamRun;
  doneCount: number;
  total: number;
  /** How many could still be answered. */
  openCount: number;
  isSaved(): boolean;
}

/** What an exam asks before it is left or handed in. */
export function useExamDialogs({ run, doneCount, total, openCount, isSaved }: Visit) {
  const { t } = useUiLocale();
  const goBack = useGoBack();
  const closeOpen = useRef(() => {});
  // A question that is still open when the time runs out would speak of an exam that has been handed in.
  const isAnswering = !run.isTimeUp && !run.isSubmitting && run.attemptId === null;
  useEffect(() => {
    if (isAnswering) return () => closeOpen.current();
  }, [isAnswering]);

  function ask(title: string, message: string, action: string, onPress: () => void, isLoss = false): void {
    closeOpen.current = appAlert(title, message, [
      { text: t('exam.keepAnswering'), style: 'cancel' },
      { text: action, style: isLoss ? 'destructive' : undefined, onPress },
    ]);
  }

  return {
    leave(): void {
      if (doneCount === 0 || run.attemptId !== null) goBack();
      else {
        const message = t(isSaved() ? 'exam.leaveQuizBody' : 'exam.leaveUnsaved');
        ask(t('exam.leaveQuiz'), message, t('exam.leave'), goBack, true);
      }
    },
    handIn(): void {
      if (openCount === 0 || run.isTimeUp) run.submit();
      else {
        const counts = t('exam.submitConfirmMsg', { answered: doneCount, total });
        const message = t('exam.stillOpen', { n: openCount }) + counts;
        ask(t('exam.confirmSubmit'), message, t('exam.submitReview'), run.submit);
      }
    },
  };
}
