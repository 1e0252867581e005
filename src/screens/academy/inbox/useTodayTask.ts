import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { getOnboardingPurposes } from '../../../courses/learningGoals';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarProgress } from '../../../lessons/grammar/useGrammar';
import { isPaneBuilt } from '../coursePanes';
import { starterSummary } from './starterSummary';
import { todayFigures } from './todayFigures';
import { buildAcademyTodayPriority } from './todayPriority';

/** The task of the day, as far as the learner has got by now. */
export function useTodayTask() {
  const language = useLearningLanguage();
  const { locale, t } = useUiLocale();
  useAcademyProgressRevision();
  const snapshot = todayFigures(language, useGrammarProgress().data?.totalCompleted);
  const task = buildAcademyTodayPriority({
    snapshot,
    purposes: getOnboardingPurposes(),
    starter: starterSummary(language, { locale, t }),
    isBuilt: (pane) => isPaneBuilt(language, pane),
    t,
  });
  return { task, dueReviews: snapshot.examDue ?? 0 };
}
