import { getOnboardingLevel, preferredStarterUnitOrder } from './learningGoals';
import type { StarterCourse } from './starter/courseRecords';
import { deriveCourseUnits, isCourseLessonUnlocked } from './starter/courseUnits';
import { buildKoreanCoursePlan } from './starter/koreanPlan';

/** The unit with which the learner begins, by what they knew already. */
export function starterStartUnit(course: StarterCourse): number {
  // The long Korean route has grammar lessons in between, so everybody begins at its first unit.
  return buildKoreanCoursePlan(course)
    ? 1
    : preferredStarterUnitOrder(getOnboardingLevel(), deriveCourseUnits(course));
}

interface Unit {
  order: number;
  lessons: readonly { id: string }[];
}

/** The last unit with a finished lesson; 0 for a learner without any. */
export const reachedUnit = (units: readonly Unit[], done: ReadonlySet<string>): number =>
  units.findLast(({ lessons }) => lessons.some(({ id }) => done.has(id)))?.order ?? 0;

/**
 * Whether a lesson may be started. Skipped lessons stay open and do not lock later ones; nor do lessons that were added
 * to the course before the place that the learner had reached.
 */
export function isLessonOpen(course: StarterCourse, done: ReadonlySet<string>, lessonId: string): boolean {
  const units = deriveCourseUnits(course);
  const start = Math.max(starterStartUnit(course), reachedUnit(units, done));
  const passed = units
    .filter(({ order }) => order < start)
    .flatMap(({ lessons }) => lessons.map(({ id }) => id));
  return isCourseLessonUnlocked(course, new Set([...done, ...passed]), lessonId);
}
