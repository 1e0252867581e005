import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useExamDashboard, useExamReviewSummary } from '../../../core/queries/useExam';
import { getOnboardingPurposes } from '../../../courses/learningGoals';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarProgress } from '../../../lessons/grammar/useGrammar';
import { useExamTarget } from '../../exam/useExamTarget';
import { isPaneBuilt } from '../coursePanes';
import { starterSummary } from './starterSummary';
import { todayFigures } from './todayFigures';
import { buildAcademyTodayPriority } from './todayPriority';

/** The task of the day, as far as the learner has got by now. */
export function useTodayTask() {
  const language = useLearningLanguage();
  const { locale, t } = useUiLocale();
  useAcademyProgressRevision();
  const { target } = useExamTarget();
  const stats = useExamDashboard(target).data?.stats;
  const { data: examReviews } = useExamReviewSummary(target?.examFamily, target !== null);
  const snapshot = {
    ...todayFigures(language, useGrammarProgress().data?.totalCompleted),
    examDue: examReviews?.dueCount,
    examRemembered: stats?.rememberedPoints,
    examTotal: stats?.totalPoints,
  };
  const task = buildAcademyTodayPriority({
    snapshot,
    purposes: getOnboardingPurposes(),
    starter: starterSummary(language, { locale, t }),
    isBuilt: (pane) => isPaneBuilt(language, pane),
    t,
  });
  return { task, dueReviews: snapshot.examDue ?? 0 };
}
