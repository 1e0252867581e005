import type { CourseLessonRef, StarterCourse } from './courseRecords';

/** Lessons that stand together in the route, and open together. */
export interface CourseUnit {
  key: string;
  /** The place in the route, from 1. */
  order: number;
  stage: number;
  title: string;
  mark: string;
  lessons: CourseLessonRef[];
}

const units = new WeakMap<StarterCourse, CourseUnit[]>();

const keyOf = ({ stage, unit }: CourseLessonRef) => `${stage}:${unit}`;

function derive({ lessons }: StarterCourse): CourseUnit[] {
  const byKey = new Map<string, CourseUnit>();
  for (const lesson of lessons) {
    const key = keyOf(lesson);
    const known = byKey.get(key);
    if (known) known.lessons.push(lesson);
    else {
      const { stage, unitTitle: title, unitMark: mark } = lesson;
      byKey.set(key, { key, order: byKey.size + 1, stage, title, mark, lessons: [lesson] });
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

/** A lesson opens with its unit, once every lesson of the units before is done. */
export function isCourseLessonUnlocked(
  course: StarterCourse,
  done: ReadonlySet<string>,
  lessonId: string,
): boolean {
  if (done.has(lessonId)) return true;
  const all = deriveCourseUnits(course);
  const own = all.findIndex(({ lessons }) => lessons.some(({ id }) => id === lessonId));
  return own >= 0 && all.slice(0, own).every(({ lessons }) => lessons.every(({ id }) => done.has(id)));
}
