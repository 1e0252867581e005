import { useRoute } from '@react-navigation/native';
import { useExamKnowledgePoint } from '../../../core/queries/useExam';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { BookOpen, CircleQuestionMark, CloudOff } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { ExamParityStatus } from '../kit/ExamParityStatus';
import { ExamTexts } from '../kit/ExamTexts';
import { PointStudy } from './PointStudy';

/** Teaches one exam point, and lets the learner light it up by a round of questions. */
export function ExamStudyScreen() {
  const { t } = useUiLocale();
  const { kpId = '' } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['ExamStudy']>;
  const { data: point, error, isLoading, refetch } = useExamKnowledgePoint(kpId);

  const failure = error && (
    <ExamParityStatus
      icon={CloudOff}
      title={t('exam.ps.loadFailed')}
      message={error.message}
      action={t('common.retry')}
      onAction={() => void refetch()}
    />
  );
  if (point) {
    return (
      <ExamTexts writtenIn={point.contentLocale}>
        <PointStudy key={kpId} pointId={kpId} point={point} failure={failure} />
      </ExamTexts>
    );
  }
  function state() {
    if (isLoading) return <ExamParityStatus loading icon={BookOpen} title={t('exam.ps.loadingMsg')} />;
    if (failure) return failure;
    return (
      <ExamParityStatus
        icon={CircleQuestionMark}
        title={t('exam.ps.missing')}
        message={t('exam.ps.missingMsg')}
      />
    );
  }
  return (
    <ExamTexts>
      <Screen header={<AcademySubpageHeader title={t('exam.ps.knowledgeStudy')} />}>{state()}</Screen>
    </ExamTexts>
  );
}
