import { normalizeLearningLanguage } from '../core/language';

/** Ranges for character classes; every script named here lies in the Basic Multilingual Plane. */
export const KANJI = '\\u3005-\\u3007\\u3400-\\u4dbf\\u4e00-\\u9fff';
/** Without the dot that stands between words. */
export const KATAKANA = '\\u30a1-\\u30fa\\u30fc-\\u30ff\\uff66-\\uff9f';
export const HIRAGANA = '\\u3040-\\u309f';
export const JAPANESE = HIRAGANA + KATAKANA + KANJI;
export const HANGUL = '\\uac00-\\ud7af';
export const THAI = '\\u0e00-\\u0e7f';

/** A run of a class's characters with the marks that are written on them. */
export const runOf = (characters: string): string => `(?:[${characters}]\\p{M}*)+`;

const MARK = /\p{M}/uy;

/** Whether the character at this place is written on the one before it. */
export function isMarkAt(text: string, at: number): boolean {
  if (!(text.charCodeAt(at) >= 0x300)) return false;
  MARK.lastIndex = at;
  return MARK.test(text);
}

/** The letters and numbers of a text, with their marks: หมา, ม้า and หม่า stay three words. */
const LETTER = /[\p{L}\p{N}]\p{M}*/gu;
export const lettersOf = (text: string): string => text.match(LETTER)?.join('') ?? '';

export type AnalysedLanguage = 'en' | 'kr' | 'ja' | 'th' | null;

/** The language whose own rules a code gets; null for the rules of all others. */
export function analysedLanguage(code: string): AnalysedLanguage {
  const language = normalizeLearningLanguage(code);
  return language === 'en' || language === 'kr' || language === 'ja' || language === 'th' ? language : null;
}

/** The Chinese characters of a text, one by one. @public */
export const extractKanji = (text: string): string[] =>
  text.match(/[\u4e00-\u9fff\u3400-\u4dbf\uf900-\ufaff]/g) ?? [];
