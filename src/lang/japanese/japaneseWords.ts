import { HIRAGANA, KANJI, KATAKANA, runOf } from '../scripts';

/** The first that fits counts. */
const JAPANESE_SPLIT_PARTICLES =
  'から|まで|より|って|では|には|とは|のは|ても|でも|ます|です|した|して|は|が|を|に|へ|で|と|の|も|や|か';
const PIECE = new RegExp(
  `${runOf(KANJI)}|${runOf(KATAKANA)}|${JAPANESE_SPLIT_PARTICLES}|(?:(?!${JAPANESE_SPLIT_PARTICLES})[${HIRAGANA}]\\p{M}*)+`,
  'gu',
);

/** Cuts Japanese without its words: at particles, and where kanji, katakana and hiragana meet. */
export const segmentJapaneseFallback = (text: string): string[] => text.match(PIECE) ?? [];
