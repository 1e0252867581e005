import type { Bilingual } from '../../../data/wordFile';

const CHINESE_MARKS = /([；，、])(?![^（]*）)/;
const ENGLISH_MARKS = /([;,] )(?![^(]*\))/;

const each = (text: string, between: RegExp, change: (meaning: string) => string): string =>
  text
    .split(between)
    .map((part, i) => {
      const [hint = ''] = /^[（(][^）)]*[）)] ?/.exec(part) ?? [];
      return i % 2 === 1 || part === hint ? part : hint + change(part.slice(hint.length));
    })
    .join('');

/** Changes each of the meanings, but no hint in brackets. */
export const eachMeaning = (
  { zh, en }: Bilingual,
  chinese: (meaning: string) => string,
  english: (meaning: string) => string,
): Bilingual => ({ zh: each(zh, CHINESE_MARKS, chinese), en: each(en, ENGLISH_MARKS, english) });
