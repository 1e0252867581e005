import { useEffect, useEffectEvent, useRef } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { appAlert } from '../../../ui/alerts';
import { useGoBack } from '../../../ui/useGoBack';
import type { ExamRun } from './useExamRun';

interface Visit {
  run: ExamRun;
  doneCount: number;
  total: number;
  /** The number of questions that could still be answered. */
  openCount: number;
  isSaved(): boolean;
  closeSheet(): void;
}

/** What an exam asks before it is left or handed in. */
export function useExamDialogs({ run, doneCount, total, openCount, isSaved, closeSheet }: Visit) {
  const { t } = useUiLocale();
  const goBack = useGoBack();
  const closeOpen = useRef(() => {});
  // An open dialog is closed when the time runs out, because it would speak of an exam that is over.
  const isAnswering = !run.isTimeUp && !run.isSubmitting && run.attemptId === null;
  const closeAll = useEffectEvent(() => {
    closeOpen.current();
    closeSheet();
  });
  useEffect(() => {
    if (!isAnswering) closeAll();
  }, [isAnswering]);
  useEffect(() => () => closeOpen.current(), []);

  function ask(title: string, message: string, action: string, onPress: () => void, isLoss = false): void {
    closeOpen.current = appAlert(title, message, [
      { text: t('exam.keepAnswering'), style: 'cancel' },
      { text: action, style: isLoss ? 'destructive' : undefined, onPress },
    ]);
  }

  function askToHandIn(): void {
    closeSheet();
    const open = openCount > 0 ? t('exam.stillOpen', { n: openCount }) : '';
    const counts = t('exam.submitConfirmMsg', { answered: doneCount, total });
    ask(t('exam.confirmSubmit'), open + counts, t('exam.submitReview'), run.submit);
  }

  return {
    confirmExit(): void {
      // An exam that is being handed in arrives without this page, too.
      if (doneCount === 0 || run.isSubmitting || run.attemptId !== null) goBack();
      else {
        const message = t(isSaved() ? 'exam.leaveQuizBody' : 'exam.leaveUnsaved');
        ask(t('exam.leaveQuiz'), message, t('exam.leave'), goBack, true);
      }
    },
    askToHandIn,
    /** Only asks when there is something left to answer. */
    handIn: openCount === 0 || run.isTimeUp ? run.submit : askToHandIn,
  };
}
