import { useUiLocale } from '../../../i18n/uiLocale';
import { CloudOff } from '../../../ui/icons';
import { ExamLoadingCard } from '../kit/ExamLoadingCard';
import { ExamStatusCard } from '../kit/ExamStatusCard';

/** The answers are with the server; only their results are still to come. */
export function ReviewPending({ isLoading, onRetry }: { isLoading: boolean; onRetry(): void }) {
  const { t } = useUiLocale();
  return isLoading ? (
    <ExamLoadingCard label={t('exam.reviewLoading')} />
  ) : (
    <ExamStatusCard
      icon={CloudOff}
      title={t('exam.reviewFailed')}
      action={t('common.retry')}
      onAction={onRetry}
    />
  );
}
