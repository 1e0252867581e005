import { getOnboardingLevel, preferredStarterUnitOrder } from './learningGoals';
import type { StarterCourse } from './starter/courseRecords';
import { deriveCourseUnits, isCourseLessonUnlocked } from './starter/courseUnits';
import { buildKoreanCoursePlan } from './starter/koreanPlan';

/** The unit with which the learner begins, by what they knew already. */
export function starterStartUnit(course: StarterCourse): number {
  // The long Korean route has its grammar lessons between the others: everybody begins at its first.
  return buildKoreanCoursePlan(course)
    ? 1
    : preferredStarterUnitOrder(getOnboardingLevel(), deriveCourseUnits(course));
}

/**
 * Whether a lesson may run. What the learner has skipped stays open, and holds nothing up; nor do lessons that
 * joined the course before the place that the learner had reached.
 */
export function isLessonOpen(course: StarterCourse, done: ReadonlySet<string>, lessonId: string): boolean {
  const units = deriveCourseUnits(course);
  const reached = units.filter(({ lessons }) => lessons.some(({ id }) => done.has(id))).at(-1)?.order ?? 0;
  const start = Math.max(starterStartUnit(course), reached);
  const passed = units
    .filter(({ order }) => order < start)
    .flatMap(({ lessons }) => lessons.map(({ id }) => id));
  return isCourseLessonUnlocked(course, new Set([...done, ...passed]), lessonId);
}
