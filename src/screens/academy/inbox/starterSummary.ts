import { academyProgress } from '../../../core/academyProgress';
import { multilingualLessons } from '../../../courses/academyLessons';
import { getOnboardingLevel } from '../../../courses/learningGoals';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import { getStarterCourse } from '../../../courses/starter/course';
import { buildKoreanCoursePlan } from '../../../courses/starter/koreanPlan';
import { readCourseDone } from '../../../courses/starter/progress';
import { bilingualText } from '../../../i18n/bilingualText';
import type { UiLocaleContextValue } from '../../../i18n/uiLocale';
import { type AcademyStarterSummary, percentOf, starterLevelHintKey } from './todayPriority';

/** How far the learner is in the starter lessons, and which comes next. */
export function starterSummary(
  language: string,
  { locale, t }: Pick<UiLocaleContextValue, 'locale' | 't'>,
): AcademyStarterSummary {
  const course = getStarterCourse(language, locale);
  const lessons =
    course?.lessons ??
    multilingualLessons(language, 'starter').map(({ id, title }) => ({
      id,
      title: bilingualText(title, locale),
    }));
  const completed = course
    ? readCourseDone(language)
    : academyProgress.read(language, multilingualProgressScope('starter'));
  const next = lessons.find(({ id }) => !completed.has(id));
  const total = lessons.length;
  const done = lessons.filter(({ id }) => completed.has(id)).length;
  // The long Korean route begins at its first lesson, whatever the learner knew.
  const level = course && buildKoreanCoursePlan(course) ? null : getOnboardingLevel();
  return {
    nextTitle: next?.title ?? t('academy.courseFinished'),
    done,
    total,
    percent: percentOf(done, total),
    levelHint: t(starterLevelHintKey(level)),
  };
}
