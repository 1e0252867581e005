import type { GrammarCoursePoint, StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { pointsOfUnit } from '../../../courses/grammarPoints';

export interface UnitProgress {
  id: string;
  number: number;
  name: string;
  /** In the interface language. */
  title: string;
  category: string;
  points: GrammarCoursePoint[];
  done: number;
  /** The first point that is still open. */
  next?: string;
}

export const unitsWithProgress = (course: StarterGrammarCourse, done: ReadonlySet<string>): UnitProgress[] =>
  course.units.map(({ id, name, nameCn, category }, i) => {
    const points = pointsOfUnit(course, id);
    return {
      id,
      number: i + 1,
      name,
      title: nameCn,
      category,
      points,
      done: points.filter((point) => done.has(point.id)).length,
      next: points.find((point) => !done.has(point.id))?.id,
    };
  });

/** The one that was asked for, else the first with an open point. */
export const unitToShow = (
  units: readonly UnitProgress[],
  wanted: string | undefined,
): UnitProgress | undefined =>
  units.find(({ id }) => id === wanted) ?? units.find(({ next }) => next) ?? units[0];
