import { normalizeLearningLanguage, type UiLocale } from '../../core/language';

/** Texts that stand where a meaning is missing. */
const MARKER = /^(?:[-—–·…]|暂无释义|暫無釋義|No meaning yet|\(?无释义\)?|暂未收录|未收录)$/;
const CHINESE = /[\u3400-\u9fff\uf900-\ufaff]/;
const LETTER = /[\p{L}\p{N}]/u;

function usable(meaning: string | null | undefined, test: RegExp): string | null {
  const text = meaning?.trim() ?? '';
  return text !== '' && !MARKER.test(text) && test.test(text) ? text : null;
}

export const usableChineseMeaning = (meaning: string | null | undefined): string | null =>
  usable(meaning, CHINESE);

/** The trimmed text when a learner with this interface language can read it. */
export const usableMeaning = (meaning: string | null | undefined, locale: UiLocale): string | null =>
  usable(meaning, locale === 'en' ? LETTER : CHINESE);

export function firstUsableMeaning(meanings: (string | null | undefined)[], locale: UiLocale): string | null {
  for (const meaning of meanings) {
    const text = usableMeaning(meaning, locale);
    if (text !== null) return text;
  }
  return null;
}

/** The examples that a word's detail shows: each sentence once, except in Thai. */
export function selectDetailExamples<Example>(
  examples: Example[],
  language: string,
  sentenceOf: (example: Example) => string | undefined,
): Example[] {
  if (normalizeLearningLanguage(language) === 'th') return examples;
  const seen = new Set(['']);
  return examples.filter((example) => {
    const sentence = (sentenceOf(example) ?? '').trim().toLowerCase();
    return !seen.has(sentence) && seen.add(sentence);
  });
}
