import { useUiLocale } from '../../../i18n/uiLocale';
import { ExamInlineError } from '../kit/ExamInlineError';
import type { ExamRun } from './useExamRun';

/** Why an exam is not handed in yet. */
export function RunNotice({ run: { isTimeUp, isSubmitting, error } }: { run: ExamRun }) {
  const { t } = useUiLocale();
  if (isSubmitting) return null;
  const reason = error ?? '';
  const message = isTimeUp ? t('exam.timeUp', { reason }) : reason;
  return message ? <ExamInlineError message={message} /> : null;
}
