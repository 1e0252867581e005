import { HANGUL_FINALS, HANGUL_INITIALS, HANGUL_MEDIALS } from './hangulLetters';
import { FINAL_SOUNDS, INITIAL_SOUNDS, VOWEL_SOUNDS } from './hangulSounds';
import { type KoreanSound, koreanSounds } from './koreanPronunciation';

function inLatinLetters({ initial, medial, final }: KoreanSound, before?: KoreanSound): string {
  const first =
    initial === 'ㄹ' && before?.final === 'ㄹ' ? 'l' : INITIAL_SOUNDS[HANGUL_INITIALS.indexOf(initial)];
  return `${first}${VOWEL_SOUNDS[HANGUL_MEDIALS.indexOf(medial)]}${FINAL_SOUNDS[HANGUL_FINALS.indexOf(final)]}`;
}

/** One word in the Revised Romanization, which leaves tense sounds unmarked. */
const readWord = (word: string): string =>
  koreanSounds(word, false)
    .map((sound, i, all) => inLatinLetters(sound, all[i - 1]))
    .join('');

/** How a text is read, in small Latin letters and without its punctuation. */
export const koreanReading = (text: string): string =>
  text
    .replace(/[가-힣]+/g, readWord)
    .replace(/[^\p{L}\p{N}\s]+/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .toLowerCase();
