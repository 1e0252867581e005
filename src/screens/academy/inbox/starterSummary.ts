import { academyProgress } from '../../../core/academyProgress';
import { multilingualLessons } from '../../../courses/academyLessons';
import { getOnboardingLevel } from '../../../courses/learningGoals';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import { bilingualText } from '../../../i18n/bilingualText';
import type { UiLocaleContextValue } from '../../../i18n/uiLocale';
import { type AcademyStarterSummary, percentOf, starterLevelHintKey } from './todayPriority';

/** How far the learner is in the starter lessons, and which comes next. */
export function starterSummary(
  language: string,
  { locale, t }: Pick<UiLocaleContextValue, 'locale' | 't'>,
): AcademyStarterSummary {
  const lessons = multilingualLessons(language, 'starter');
  const completed = academyProgress.read(language, multilingualProgressScope('starter'));
  const next = lessons.find(({ id }) => !completed.has(id));
  const total = lessons.length;
  const done = lessons.filter(({ id }) => completed.has(id)).length;
  return {
    nextTitle: next ? bilingualText(next.title, locale) : t('academy.courseFinished'),
    done,
    total,
    percent: percentOf(done, total),
    levelHint: t(starterLevelHintKey(getOnboardingLevel())),
  };
}
