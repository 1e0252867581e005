import type { GrammarCategory, GrammarChapter, GrammarSubcategory } from '../../core/records/grammar';

/** Names the state of the built-in Korean library. A new one makes every answer kept under the old one void. */
export const koreanGrammarRevision = 'kr-grammar-20260922';

/** The Korean library comes with the client; nothing of it is written yet. */
export const koreanGrammarTree: GrammarCategory[] = [];
const chapters: Record<string, GrammarChapter> = {};

export const koreanGrammarTopic = (subcategoryId: string): GrammarSubcategory | undefined =>
  koreanGrammarTree.flatMap(({ subcategories = [] }) => subcategories).find(({ id }) => id === subcategoryId);

export const koreanGrammarChapter = (chapterId: string): GrammarChapter | undefined =>
  Object.hasOwn(chapters, chapterId) ? chapters[chapterId] : undefined;

const SCHOOL_EXAM = /zhongkao|中考/;

/** The English library leaves out what belongs to the school-leaving exam. */
export function visibleGrammarCategories(language: string, categories: GrammarCategory[]): GrammarCategory[] {
  if (language.trim().toLowerCase() !== 'en') return [...categories];
  return categories.filter(
    ({ id, name, nameEn, nameJa }) => !SCHOOL_EXAM.test([id, name, nameEn, nameJa].join(' ').toLowerCase()),
  );
}
