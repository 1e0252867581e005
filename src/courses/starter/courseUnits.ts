import type { CourseLessonRef, StarterCourse } from './courseRecords';

/** Lessons that stand together in the route, and open together. */
export interface CourseUnit {
  key: string;
  /** The place in the route, from 1. */
  order: number;
  stage: number;
  title: string;
  subtitle: string;
  mark: string;
  lessons: CourseLessonRef[];
}

const units = new WeakMap<StarterCourse, CourseUnit[]>();

const keyOf = ({ stage, unit, index }: CourseLessonRef) => `${stage}:${unit ?? `${stage}-${index}`}`;

function derive({ lessons }: StarterCourse): CourseUnit[] {
  const byKey = new Map<string, CourseUnit>();
  for (const lesson of lessons) {
    const key = keyOf(lesson);
    const known = byKey.get(key);
    if (known) known.lessons.push(lesson);
    else {
      const { stage, unitTitle: title, unitSubtitle: subtitle, unitMark: mark } = lesson;
      byKey.set(key, { key, order: byKey.size + 1, stage, title, subtitle, mark, lessons: [lesson] });
    }
  }
  return [...byKey.values()];
}

/** The units of a course, in the order in which it opens them. */
export function deriveCourseUnits(course: StarterCourse): readonly CourseUnit[] {
  const known = units.get(course) ?? derive(course);
  units.set(course, known);
  return known;
}

/** The units in which nothing is left to do. */
export const completedCourseUnitKeys = (course: StarterCourse, done: ReadonlySet<string>): Set<string> =>
  new Set(
    deriveCourseUnits(course).flatMap(({ key, lessons }) =>
      lessons.every(({ id }) => done.has(id)) ? key : [],
    ),
  );

/** A lesson opens with its unit, once every lesson of the units before is done. */
export function isCourseLessonUnlocked(
  course: StarterCourse,
  done: ReadonlySet<string>,
  lessonId: string,
): boolean {
  if (done.has(lessonId)) return true;
  const all = deriveCourseUnits(course);
  const own = all.findIndex(({ lessons }) => lessons.some(({ id }) => id === lessonId));
  const completed = completedCourseUnitKeys(course, done);
  return own >= 0 && all.slice(0, own).every(({ key }) => completed.has(key));
}
