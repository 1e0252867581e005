import { useRoute } from '@react-navigation/native';
import { useExamPaper, useExamPaperQuestions } from '../../../core/queries/useExamContent';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { FileText } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { useGoBack } from '../../../ui/useGoBack';
import { ExamTexts } from '../kit/ExamTexts';
import { isOriginalContent } from '../rules/paperNames';
import { PaperPage } from './PaperPage';
import { RunnerFrame } from './RunnerFrame';

/** Runs a paper, or a drill out of it, and shows what came of it. */
export function ExamPaperRunnerScreen() {
  const { t } = useUiLocale();
  const goBack = useGoBack();
  const {
    paperId = '',
    attemptId,
    skill,
    questionIds,
  } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['PaperRunner']>;
  const paper = useExamPaper(paperId);
  const questions = useExamPaperQuestions(paperId);

  // A stored paper opens offline, even if refreshing it fails.
  if (paper.data && questions.data) {
    return (
      <ExamTexts writtenIn={paper.data.contentLocale}>
        <PaperPage
          paper={paper.data}
          questions={questions.data}
          drill={{ skill, questionIds }}
          openedAttempt={attemptId}
        />
      </ExamTexts>
    );
  }
  const isOriginal = isOriginalContent(paper.data?.sourceType);
  return (
    <RunnerFrame remainingSeconds={null} done={0} total={0} onClose={goBack}>
      {paper.isFetching || questions.isFetching ? (
        <Loading label={t(isOriginal ? 'exam.loadingOriginal' : 'exam.loadingPaper')} />
      ) : (
        <EmptyState
          icon={FileText}
          title={t(isOriginal ? 'exam.cantOpenOriginal' : 'exam.cantOpenPaper')}
          actionLabel={paperId ? t('common.retry') : undefined}
          onAction={() => {
            if (!paper.data) void paper.refetch();
            if (!questions.data) void questions.refetch();
          }}
        />
      )}
    </RunnerFrame>
  );
}
