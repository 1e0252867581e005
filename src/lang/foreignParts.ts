import type { LanguageCode } from '../core/language';
import { HANGUL, HIRAGANA, JAPANESE, KANJI, KATAKANA, THAI } from './scripts';

const phrase = (word: string) => new RegExp(`(${word}(?:[ ’'-]${word})*)`, 'u');

/** Words that can be told by their letters alone. How they sound, as in [안꼬] or /kʌp/, is not how they are written. */
const WORDS: Partial<Record<LanguageCode, RegExp>> = {
  kr: phrase(`(?<!\\[[^\\]]*)(?<![${HANGUL}])[${HANGUL}]+`),
  th: phrase(`[${THAI}]+`),
  // Kanji alone may as well be Chinese.
  ja: phrase(`[${JAPANESE}]*[${HIRAGANA}${KATAKANA}][${JAPANESE}]*`),
  en: phrase('(?<![\\p{L}/])[A-Za-z]+(?![\\p{L}/])'),
  // Its characters are those of the texts around it, which quote it.
  yue: new RegExp(`(?<=“)([${KANJI}]+)(?=”)`),
};

/** A rule on sounds or endings names many a letter. None of them is a word. */
const LETTER = new RegExp(`^[A-Za-z${THAI}${HIRAGANA}${KATAKANA}]$`);

export interface TextPart {
  text: string;
  isForeign: boolean;
}

/** An explanation in pieces: its own words, and those of the learning language. */
export function foreignParts(text: string, language: LanguageCode): TextPart[] {
  const words = WORDS[language];
  const parts = words ? text.split(words) : [text];
  return parts
    .map((part, i) => ({ text: part, isForeign: i % 2 === 1 && !LETTER.test(part) }))
    .filter((part) => part.text !== '');
}
