interface Lesson {
  level: string;
  done: boolean;
}

/** The choice that stands for all levels. */
export const ALL_LEVELS = 'all';

const CHAPTER_SIZE = 6;

export const levelsOf = (lessons: readonly Lesson[]): string[] => [
  ...new Set(lessons.map(({ level }) => level)),
];

/** Cuts a section into chapters of one level each, the easiest first. */
export function chaptersOf<One extends Lesson>(lessons: readonly One[]) {
  return levelsOf(lessons)
    .sort()
    .flatMap((level) => {
      const own = lessons.filter((lesson) => lesson.level === level);
      const count = Math.ceil(own.length / CHAPTER_SIZE);
      return Array.from({ length: count }, (_, i) => ({
        level,
        title: count > 1 ? `${level} · ${i + 1}` : level,
        lessons: own.slice(i * CHAPTER_SIZE, (i + 1) * CHAPTER_SIZE),
      }));
    })
    .map((chapter, i) => (chapter.level ? chapter : { ...chapter, title: String(i + 1) }));
}

/** Where to go on, and what to look at again. When all is done, the first lesson comes next. */
export function placeIn<One extends Lesson>(lessons: readonly One[]) {
  return {
    doneCount: lessons.filter(({ done }) => done).length,
    next: lessons.find(({ done }) => !done) ?? lessons[0],
    review: lessons.findLast(({ done }) => done) ?? lessons[0],
  };
}
