import { type LanguageCode, OTHER_CODES } from '../../core/language';
import type { GrammarPointFile } from '../../data/grammarFile';
import { grammar } from '../../data/outlines/grammar';

export type GrammarOutline = Awaited<ReturnType<(typeof grammar)[LanguageCode]>>;

const outlines = new Map<string, GrammarOutline>();

/** The code under which a language has its grammar, or null when nobody knows it. */
export function grammarLanguage(language: string): LanguageCode | null {
  const name = language.trim().toLowerCase();
  const code = OTHER_CODES[name] ?? name;
  return Object.hasOwn(grammar, code) ? (code as LanguageCode) : null;
}

/** The chapter of the library that teaches a point, by its own name. */
export const chapterOfPoint = (language: LanguageCode, pointId: string): string =>
  `ch_${language}_${pointId}`;

/** Null until it was fetched. */
export const grammarOutline = (language: string): GrammarOutline | null =>
  outlines.get(grammarLanguage(language) ?? '') ?? null;

/** A failure is not kept: the next call tries again. */
export async function fetchGrammarOutline(language: string): Promise<void> {
  const code = grammarLanguage(language);
  if (code && !outlines.has(code)) outlines.set(code, await grammar[code]());
}

/** What an author has written of a point; null when there is no such point. */
export async function loadPointFile(language: string, pointId: string): Promise<GrammarPointFile | null> {
  await fetchGrammarOutline(language);
  const { lessons = {} } = grammarOutline(language) ?? {};
  return Object.hasOwn(lessons, pointId) ? ((await lessons[pointId]?.())?.default ?? null) : null;
}
