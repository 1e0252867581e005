import { HANGUL_MEDIALS } from './hangulLetters';
import { type KoreanSound, koreanSounds } from './koreanPronunciation';

const INITIALS: Record<string, string> = {
  ㄱ: 'g',
  ㄲ: 'kk',
  ㄴ: 'n',
  ㄷ: 'd',
  ㄸ: 'tt',
  ㄹ: 'r',
  ㅁ: 'm',
  ㅂ: 'b',
  ㅃ: 'pp',
  ㅅ: 's',
  ㅆ: 'ss',
  ㅇ: '',
  ㅈ: 'j',
  ㅉ: 'jj',
  ㅊ: 'ch',
  ㅋ: 'k',
  ㅌ: 't',
  ㅍ: 'p',
  ㅎ: 'h',
};
const MEDIALS = 'a ae ya yae eo e yeo ye o wa wae oe yo u wo we wi yu eu ui i'.split(' ');
const FINALS: Record<string, string> = { ㄱ: 'k', ㄴ: 'n', ㄷ: 't', ㄹ: 'l', ㅁ: 'm', ㅂ: 'p', ㅇ: 'ng' };

function inLatinLetters({ initial, medial, final }: KoreanSound, before?: KoreanSound): string {
  const first = initial === 'ㄹ' && before?.final === 'ㄹ' ? 'l' : (INITIALS[initial] ?? '');
  return first + MEDIALS[HANGUL_MEDIALS.indexOf(medial)] + (FINALS[final] ?? '');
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
