import type { GrammarCategory, GrammarChapterRef } from '../../../core/records/grammar';

export type GrammarTargetCategory = Omit<GrammarCategory, 'sortOrder'> & { sortOrder?: number };

export interface GrammarPaneChapter extends GrammarChapterRef {
  /** Counts through all units. */
  number: number;
  done: boolean;
}

/** One unit of the whole that `paneCourse` answers with. */
export interface GrammarPaneCourse {
  id: string;
  name: string;
  chapters: GrammarPaneChapter[];
}

/** A list that the server has left out is an empty one. */
const inOrder = <Item extends { sortOrder?: number }>(items?: readonly Item[] | null): Item[] =>
  [...(items ?? [])].sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0));

/** The line under the name of a category, if its authors gave it one. */
export const categoryDetail = ({ description, nameJa, nameEn }: GrammarTargetCategory): string | undefined =>
  description || nameJa || nameEn;

export const categoriesInOrder = (categories: readonly GrammarTargetCategory[]): GrammarTargetCategory[] =>
  inOrder(categories);

/** A category as one course: its topics are the units, and the first chapter that is not done comes next. */
export function paneCourse(category: GrammarTargetCategory | undefined, completed: ReadonlySet<string>) {
  let number = 0;
  const units = inOrder(category?.subcategories).map(
    ({ id, name, chapters }): GrammarPaneCourse => ({
      id,
      name,
      chapters: inOrder(chapters).map((chapter) => {
        number += 1;
        return { ...chapter, number, done: completed.has(chapter.id) };
      }),
    }),
  );
  const chapters = units.flatMap((unit) => unit.chapters);
  return {
    units,
    chapters,
    done: chapters.filter(({ done }) => done).length,
    current: chapters.find(({ done }) => !done) ?? chapters[0],
  };
}
