import type { LanguageCode, UiLocale } from '../../core/language';
import type { GrammarCategory, GrammarChapter, GrammarSubcategory } from '../../core/records/grammar';
import type { GrammarPointFile } from '../../data/grammarFile';
import { buildLibrary, type Library } from './buildLibrary';
import { chapterLesson } from './chapterLesson';
import type { GrammarLessonV2 } from './lessonV2';
import { grammarLanguage, grammarOutline, loadPointFile } from './outline';

// The library of a language as its authors have ordered it. The Korean one comes with the client; the others come from
// the server, which makes them in the same way.

const libraries = new Map<string, Library>();
const NOTHING: Library = { tree: [], chapters: new Map() };

/** Results from before the outline was loaded are not kept. */
function libraryOf(language: string, locale: UiLocale): Library {
  const code = grammarLanguage(language);
  const outline = grammarOutline(language);
  if (!code || !outline) return NOTHING;
  const place = `${code} ${locale}`;
  const library = libraries.get(place) ?? buildLibrary(code, outline, locale);
  libraries.set(place, library);
  return library;
}

export const grammarTree = (language: string, locale: UiLocale): GrammarCategory[] =>
  libraryOf(language, locale).tree;

/** Whether its authors have begun one. */
export const hasGrammarLibrary = (language: string): boolean => grammarTree(language, 'zh-CN').length > 0;

const grammarTopic = (language: string, topicId: string, locale: UiLocale): GrammarSubcategory | undefined =>
  grammarTree(language, locale)
    .flatMap(({ subcategories = [] }) => subcategories)
    .find(({ id }) => id === topicId);

/** The id under which the tree shows a chapter, whichever of its two names is given; null for one that it lacks. */
export const shownChapterId = (language: string, id: string): string | null =>
  libraryOf(language, 'zh-CN').chapters.get(id)?.ref.id ?? null;

/** The point that a chapter teaches. */
export const pointOfChapter = (language: string, id: string): string | null =>
  libraryOf(language, 'zh-CN').chapters.get(id)?.pointId ?? null;

/** A chapter with its lesson, made of what the author has written of its point. */
export function grammarChapter(
  language: LanguageCode,
  id: string,
  file: GrammarPointFile,
  locale: UiLocale,
): GrammarChapter | null {
  const ref = libraryOf(language, locale).chapters.get(id)?.ref;
  return ref ? { ...ref, content: JSON.stringify(chapterLesson(file, language, ref.id, locale)) } : null;
}

/** Part of the keys of cached answers: those that were made from another library are not read. */
export const koreanGrammarRevision = 'kr-grammar-20260922';

export const koreanGrammarTree = (locale: UiLocale = 'zh-CN') => grammarTree('kr', locale);

export const koreanGrammarTopic = (id: string, locale: UiLocale = 'zh-CN') => grammarTopic('kr', id, locale);

/** The built-in lesson of a Korean chapter; null for one that the library lacks. @public */
export async function getBundledGrammarSample(
  id: string,
  locale: UiLocale = 'zh-CN',
): Promise<GrammarLessonV2 | null> {
  const file = await loadPointFile('kr', pointOfChapter('kr', id) ?? '');
  return file && chapterLesson(file, 'kr', shownChapterId('kr', id) ?? id, locale);
}

export async function koreanGrammarChapter(id: string, locale: UiLocale): Promise<GrammarChapter | null> {
  const file = await loadPointFile('kr', pointOfChapter('kr', id) ?? '');
  return file && grammarChapter('kr', id, file, locale);
}

const SCHOOL_EXAM = /zhongkao|中考/;

/** The English library leaves out what belongs to the school-leaving exam. */
export function visibleGrammarCategories(language: string, categories: GrammarCategory[]): GrammarCategory[] {
  if (language.trim().toLowerCase() !== 'en') return [...categories];
  return categories.filter(
    ({ id, name, nameEn, nameJa }) => !SCHOOL_EXAM.test([id, name, nameEn, nameJa].join(' ').toLowerCase()),
  );
}
