import type { LanguageCode, UiLocale } from '../../src/core/language';
import type { GrammarCategory, GrammarChapter } from '../../src/core/records/grammar';
import {
  grammarChapter,
  grammarTree,
  pointOfChapter,
  shownChapterId,
} from '../../src/courses/grammar/library';
import { loadGrammarOutline } from '../../src/courses/grammarPoints';
import type { GrammarPointFile } from '../../src/data/grammarFile';
import { academyChapter, academyLibrary, OF_ACADEMY } from './academyGrammar';
import { readData } from './readData';

const OWN: readonly LanguageCode[] = ['kr', 'ja', 'en', 'th', 'yue'];

// Loaded at the start: the server of a finished build can load no module later.
await Promise.all(OWN.map(loadGrammarOutline));

export const isOfAcademy = (language: LanguageCode): boolean => OF_ACADEMY.includes(language);

/** Everything in a library but the lessons themselves. */
export const grammarLibrary = (language: LanguageCode, locale: UiLocale): GrammarCategory[] =>
  isOfAcademy(language) ? academyLibrary(language, locale) : grammarTree(language, locale);

export function findChapter(language: LanguageCode, id: string, locale: UiLocale): GrammarChapter | null {
  if (isOfAcademy(language)) return academyChapter(language, id, locale);
  const point = pointOfChapter(language, id);
  const file = point && readData<GrammarPointFile>(language, `grammar/${point}`);
  return file ? grammarChapter(language, id, file, locale) : null;
}

export const topicsOf = (tree: GrammarCategory[]) => tree.flatMap(({ subcategories = [] }) => subcategories);
export const chaptersOf = (tree: GrammarCategory[]) =>
  topicsOf(tree).flatMap(({ chapters = [] }) => chapters);

/** One chapter may have two ids; null for an id that names none. */
export function knownChapter(language: LanguageCode, id: string): string | null {
  const shown = isOfAcademy(language) ? id : shownChapterId(language, id);
  const chapters = chaptersOf(grammarLibrary(language, 'zh-CN'));
  return chapters.find((chapter) => chapter.id === shown)?.id ?? null;
}
