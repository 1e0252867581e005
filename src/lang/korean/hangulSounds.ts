import { HANGUL_FINALS, HANGUL_INITIALS, HANGUL_MEDIALS } from './hangulLetters';
import { lastSyllable, type Syllable, writeSyllable } from './hangulSyllables';

// The sounds of a syllable's letters, in the order by which Unicode computes syllables.

/** The silent initial has no text. */
export const INITIAL_SOUNDS = 'g kk n d tt r m b pp s ss  j jj ch k t p h'.split(' ');
export const VOWEL_SOUNDS = 'a ae ya yae eo e yeo ye o wa wae oe yo u wo we wi yu eu ui i'.split(' ');
/** The 27 finals have only seven sounds. */
export const FINAL_SOUNDS = ' k k k n n n t l k m l l l p l m p p t t ng t t k t p t'.split(' ');

/** The simplest spelling of the same sound: 값 sounds like 갑. */
function heardSyllable({ initial, vowel, final }: Syllable): Syllable {
  const plain = { k: 'ㄱ', n: 'ㄴ', t: 'ㄷ', l: 'ㄹ', m: 'ㅁ', p: 'ㅂ', ng: 'ㅇ' }[FINAL_SOUNDS[final] ?? ''];
  return { initial, vowel, final: HANGUL_FINALS.indexOf(plain ?? '') };
}

const SILENT = HANGUL_INITIALS.indexOf('ㅇ');

/** The syllable in which a letter is heard: a consonant with ㅏ, a vowel by itself, a cluster under 아. */
export function syllableOfLetter(letter: string): string | null {
  const initial = HANGUL_INITIALS.indexOf(letter);
  if (initial >= 0) return writeSyllable({ initial, vowel: 0, final: 0 });
  const vowel = HANGUL_MEDIALS.indexOf(letter);
  return vowel >= 0 ? writeSyllable({ initial: SILENT, vowel, final: 0 }) : null;
}

/** The syllable in which a letter is heard as a final. */
export function syllableOfFinal(letter: string): string | null {
  const final = letter ? HANGUL_FINALS.indexOf(letter) : -1;
  return final > 0 ? writeSyllable({ initial: SILENT, vowel: 0, final }) : null;
}

const TENSE_S = HANGUL_INITIALS.indexOf('ㅆ');

/** Letters are learned from these: the open syllables of ㅇ, those with ㅏ, and 아 with each final sound. */
const isOfLetters = ({ initial, vowel, final }: Syllable) =>
  final === 0 ? initial === SILENT || vowel === 0 : initial === SILENT && vowel === 0;

/** The clip that speaks a single syllable or letter. There is none for ㅆ, which no voice tells from ㅅ yet. */
export function hangulClip(text: string): string | null {
  const char = text.length === 1 ? (syllableOfLetter(text) ?? text) : '';
  const written = lastSyllable(char);
  if (!written || written.initial === TENSE_S) return null;
  const heard = heardSyllable(written);
  const digits = writeSyllable(heard).charCodeAt(0).toString(16);
  return isOfLetters(heard) ? `letter_${digits}.mp3` : `${digits.padStart(16, '0')}.mp3`;
}

/** What a clip of that name speaks. */
export function syllableOfClip(name: string): string | null {
  const digits = /^(?:letter_|0{12})([0-9a-f]{4})\.mp3$/.exec(name)?.[1];
  const syllable = digits ? String.fromCharCode(Number.parseInt(digits, 16)) : '';
  return hangulClip(syllable) === name ? syllable : null;
}
