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

/** Whether a lesson may run. What the learner has skipped stays open, and holds nothing up. */
export function isLessonOpen(course: StarterCourse, done: ReadonlySet<string>, lessonId: string): boolean {
  const start = starterStartUnit(course);
  const skipped = deriveCourseUnits(course)
    .filter(({ order }) => order < start)
    .flatMap(({ lessons }) => lessons.map(({ id }) => id));
  return isCourseLessonUnlocked(course, new Set([...done, ...skipped]), lessonId);
}
