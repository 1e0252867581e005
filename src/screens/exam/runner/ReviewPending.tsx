import { View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CloudOff } from '../../../ui/icons';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { ExamLoadingCard } from '../kit/ExamLoadingCard';
import { ExamParityStatus } from '../kit/ExamParityStatus';

/** Shown when the answers have been handed in but their results could not be read yet. */
export function ReviewPending({ isLoading, onRetry }: { isLoading: boolean; onRetry(): void }) {
  const { t } = useUiLocale();
  const place = useFocusIfLost(isLoading);
  return (
    <View ref={place}>
      {isLoading ? (
        <ExamLoadingCard label={t('exam.reviewLoading')} />
      ) : (
        <ExamParityStatus
          icon={CloudOff}
          title={t('exam.reviewFailed')}
          action={t('common.retry')}
          onAction={onRetry}
        />
      )}
    </View>
  );
}
