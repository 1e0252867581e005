import { useRoute } from '@react-navigation/native';
import { useExamMockSet } from '../../../core/queries/useExamContent';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { FileText } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { useGoBack } from '../../../ui/useGoBack';
import { ExamTexts } from '../kit/ExamTexts';
import { RunnerFrame } from '../runner/RunnerFrame';
import { MockPage } from './MockPage';

/** Runs a mock exam: all answers are judged at the end. */
export function ExamMockSetScreen() {
  const { t } = useUiLocale();
  const goBack = useGoBack();
  const { mockSetId = '' } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['MockSet']>;
  const { data: mockSet, isFetching, refetch } = useExamMockSet(mockSetId);
  return (
    <ExamTexts writtenIn={mockSet?.questions?.[0]?.contentLocale}>
      {mockSet ? (
        <MockPage mockSet={mockSet} />
      ) : (
        <RunnerFrame remainingSeconds={null} done={0} total={0} onClose={goBack}>
          {isFetching ? (
            <Loading label={t('exam.loadingMock')} />
          ) : (
            <EmptyState
              icon={FileText}
              title={t('exam.cantOpenMock')}
              actionLabel={mockSetId ? t('common.retry') : undefined}
              onAction={() => void refetch()}
            />
          )}
        </RunnerFrame>
      )}
    </ExamTexts>
  );
}
