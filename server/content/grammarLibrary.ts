import type { LanguageCode, UiLocale } from '../../src/core/language';
import type { GrammarCategory, GrammarChapter } from '../../src/core/records/grammar';
import { grammarTree, loadGrammarChapter, shownChapterId } from '../../src/courses/grammar/library';
import { loadGrammarOutline } from '../../src/courses/grammarPoints';
import { academyChapter, academyLibrary } from './academyGrammar';

/** The languages whose grammar is taught by the lessons of the academy. */
const OF_ACADEMY: readonly LanguageCode[] = ['es', 'fr', 'de', 'ru', 'vi'];
export const isOfAcademy = (language: LanguageCode): boolean => OF_ACADEMY.includes(language);

/** Everything in a library but the lessons themselves. */
export async function grammarLibrary(language: LanguageCode, locale: UiLocale): Promise<GrammarCategory[]> {
  if (isOfAcademy(language)) return academyLibrary(language, locale);
  await loadGrammarOutline(language);
  return grammarTree(language, locale);
}

export async function grammarChapter(
  language: LanguageCode,
  id: string,
  locale: UiLocale,
): Promise<GrammarChapter | null> {
  const tree = await grammarLibrary(language, locale);
  return isOfAcademy(language)
    ? academyChapter(tree, language, id, locale)
    : loadGrammarChapter(language, id, locale);
}

export const topicsOf = (tree: GrammarCategory[]) => tree.flatMap(({ subcategories = [] }) => subcategories);
export const chaptersOf = (tree: GrammarCategory[]) =>
  topicsOf(tree).flatMap(({ chapters = [] }) => chapters);

/** One chapter may have two ids; null for an id that names none. */
export async function knownChapter(language: LanguageCode, id: string): Promise<string | null> {
  const tree = await grammarLibrary(language, 'zh-CN');
  const shown = isOfAcademy(language) ? id : shownChapterId(language, id);
  return chaptersOf(tree).find((chapter) => chapter.id === shown)?.id ?? null;
}
