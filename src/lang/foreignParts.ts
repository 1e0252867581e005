import type { LanguageCode } from '../core/language';
import { HANGUL, HIRAGANA, JAPANESE, KANJI, KATAKANA, THAI } from './scripts';

const phrase = (word: string) => new RegExp(`(${word}(?:[ ’'-]${word})*)`, 'u');

/** Words that can be told by their letters alone. How they sound, as in [안꼬] or /kʌp/, is not how they are written. */
const WORDS: Partial<Record<LanguageCode, RegExp>> = {
  // In “ㅁ + 이 → 미：사람이” the 미 is a sound as well.
  kr: phrase(`(?<!\\[[^\\]]*)(?<![${HANGUL}])(?!^[${HANGUL}][：:])[${HANGUL}]+`),
  th: phrase(`[${THAI}]+`),
  // Kanji alone may as well be Chinese.
  ja: phrase(`[${JAPANESE}]*[${HIRAGANA}${KATAKANA}][${JAPANESE}]*`),
  en: phrase('(?<![\\p{L}/])[A-Za-z]+(?![\\p{L}/])'),
  // Its characters are those of the texts around it, which quote it.
  yue: new RegExp(`(?<=“)([${KANJI}]+)(?=”)`),
};

/** A rule on sounds or endings names many a letter, and English ones some in a row. None of them is a word. */
const ONE = `(?:[A-Za-z${THAI}${HIRAGANA}${KATAKANA}]|ing|ed|ies|es|est|er|ly|th|sh|ch|ng|gh|ee|ea|oo|ow|ou|ai|ay|oa)`;
const LETTER = new RegExp(`^${ONE}(?:[ ’'-]${ONE})*$`);

/** What Chinese calls the Japanese forms and rows: around these names stands Chinese, without a blank between. */
const FORM_NAME = new RegExp(
  `([いな]形容[词詞]|(?<![${HIRAGANA}])(?:て|た|ない|ます)形|(?<![${HIRAGANA}${KATAKANA}])[${HIRAGANA}${KATAKANA}]行(?![${HIRAGANA}]))`,
);

export interface TextPart {
  text: string;
  isForeign: boolean;
}

/** An explanation in pieces: its own words, and those of the learning language. */
export function foreignParts(text: string, language: LanguageCode): TextPart[] {
  const words = WORDS[language];
  const cut = (part: string): TextPart[] =>
    (words ? part.split(words) : [part]).map((piece, i) => ({
      text: piece,
      isForeign: i % 2 === 1 && !LETTER.test(piece),
    }));
  const parts = language === 'ja' ? text.split(FORM_NAME) : [text];
  return parts
    .flatMap((part, i) => (i % 2 === 1 ? { text: part, isForeign: false } : cut(part)))
    .filter((part) => part.text !== '');
}
