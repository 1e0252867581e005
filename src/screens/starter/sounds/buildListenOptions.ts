import { shuffle } from '../../../core/shuffle';
import type { StageZeroItem } from './stageZeroItems';

const OPTIONS = 4;

// Kana that today’s speakers pronounce alike.

const KANA: Record<string, string> = { を: 'お', ぢ: 'じ', づ: 'ず' };
/** Parts of Korean syllables: ㅔ and ㅐ, ㅖ and ㅒ, then ㅚ and ㅞ with ㅙ. */
const VOWELS: Record<string, string> = {
  '\u1166': '\u1162',
  '\u1168': '\u1164',
  '\u116c': '\u116b',
  '\u1170': '\u116b',
};

const heard = (text: string): string =>
  text
    .normalize('NFC')
    .replace(/[をぢづ]/g, (kana) => KANA[kana] ?? kana)
    .normalize('NFD')
    .replace(/[\u1166\u1168\u116c\u1170]/g, (vowel) => VOWELS[vowel] ?? vowel);

const soundsLike = (one: StageZeroItem, other: StageZeroItem): boolean =>
  heard(one.speakText) === heard(other.speakText) ||
  (one.reading !== undefined && one.reading === other.reading);

/** The item among others with different sounds, in random order. */
export function buildListenOptions(items: readonly StageZeroItem[], target: StageZeroItem): StageZeroItem[] {
  const options = [target];
  for (const item of shuffle(items)) {
    if (options.length < OPTIONS && options.every((option) => !soundsLike(option, item))) options.push(item);
  }
  return shuffle(options);
}
