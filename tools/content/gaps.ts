import type { Complain } from './kind';

/** A text that the lessons of a course should have, and which of them still lack it. */
export interface Wanted<Lesson> {
  field: string;
  /** Whether the lesson should have it at all. */
  isWanted?: (lesson: Lesson) => boolean;
  isThere?: (lesson: Lesson) => boolean;
  /** What is wrong without it. */
  fault?: string;
}

/** What nearly all lessons have, the others lack by mistake. Before that, its author is still writing. */
const NEARLY_ALL = 0.9;

export function gapsIn<Lesson extends { id: string }>(lessons: readonly Lesson[], one: Wanted<Lesson>) {
  const { field, isWanted = () => true, isThere = (lesson) => field in lesson } = one;
  const wanted = lessons.filter(isWanted);
  return { wanted, missing: wanted.filter((lesson) => !isThere(lesson)) };
}

export function checkGaps<Lesson extends { id: string }>(
  lessons: readonly Lesson[],
  all: readonly Wanted<Lesson>[],
  complain: Complain,
): void {
  for (const one of all) {
    const { wanted, missing } = gapsIn(lessons, one);
    if (missing.length > wanted.length * (1 - NEARLY_ALL)) continue;
    for (const { id } of missing)
      complain(id, one.field, one.fault ?? 'is missing, nearly all others have it');
  }
}
