import type { LanguageCode } from '../core/language';
import { kanaToRomaji } from './japanese/romaji';

type Rule = readonly [written: RegExp, typed: string];

/** Words and syllables of a transcription are often typed without what stands between them. */
const IN_ONE: Rule = [/[ '’-](?=\p{Script=Latin})/gu, ''];

const TONE = '[\u0300\u0301\u0303\u0309\u0323]?';

/**
 * What a keyboard or another habit puts in place of a spelling. No rule works backwards: "Waßer" and "cuả" are mistakes.
 * Marks stand here behind their letters, as Unicode takes these apart.
 */
const INSTEAD: Partial<Record<LanguageCode, readonly Rule[]>> = {
  de: [
    [/(?<=[aou])\u0308/g, 'e'],
    [/ß/g, 'ss'],
  ],
  fr: [
    [/œ/g, 'oe'],
    [/æ/g, 'ae'],
  ],
  en: [[/\.$/, '']],
  ru: [[/(?<=е)\u0308/g, ''], IN_ONE],
  // The tone of an open syllable stands on either vowel: khỏe, khoẻ.
  vi: [
    [
      new RegExp(`(o(?=${TONE}[ae])|(?<!q)u(?=${TONE}y))(${TONE})([aey])(${TONE})(?![\\p{L}\\p{M}])`, 'gu'),
      '$1$4$3$2',
    ],
  ],
  // These look the same.
  th: [[/(\p{M})(\p{M})/gu, '$2$1'], [/แ/g, 'เเ'], IN_ONE],
  kr: [IN_ONE],
  yue: [[/(?<=\p{Script=Latin})\d/gu, ''], IN_ONE],
  ja: [
    [/([aiueo])\u0304/g, '$1$1'],
    [/tch/g, 'cch'],
    [/(?<!c)ch(?=i)/g, 't'],
    [/(?<!c)ch(?!i)/g, 'ty'],
    [/sh(?=i)/g, 's'],
    [/sh(?!i)/g, 'sy'],
    [/j(?=i)/g, 'z'],
    [/j(?!i)/g, 'zy'],
    [/ts/g, 't'],
    [/fu/g, 'hu'],
    IN_ONE,
  ],
};

const APOSTROPHES: readonly Rule[] = [
  [/’/g, "'"],
  [/'/g, '’'],
];

/** The text, and every spelling that is as right, in small letters. */
export function rightSpellings(text: string, language: LanguageCode): string[] {
  let all = [text.normalize('NFKD').toLowerCase()];
  for (const [written, typed] of [...APOSTROPHES, ...(INSTEAD[language] ?? [])])
    all = [...new Set(all.flatMap((one) => [one, one.replace(written, typed)]))];
  return [text, ...all.map((one) => one.normalize('NFKC'))];
}

/** What a Japanese keyboard asks for to write these kana: "konnichiha" or "konnnichiha", "ko-hi-" or "koohii". */
export const romajiAsTyped = (kana: string): string[] =>
  [kana, kana.replaceAll('ー', '-')]
    .flatMap((one) => [one, one.replaceAll('ん', 'nn')])
    .flatMap((one) => rightSpellings(kanaToRomaji(one), 'ja'));
