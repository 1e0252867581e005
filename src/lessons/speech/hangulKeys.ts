import { HANGUL_FINALS, HANGUL_INITIALS, HANGUL_MEDIALS } from '../../lang/korean/hangulLetters';
import { hangulClip, syllableOfFinal, syllableOfLetter } from '../../lang/korean/hangulSounds';

/** The letters that a learner meets by themselves: basic vowels, compound ones, consonants. */
export const HANGUL_LETTER_GLYPHS: readonly string[] = [
  ...'ㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣ',
  ...'ㅐㅒㅔㅖㅘㅙㅚㅝㅞㅟㅢ',
  ...HANGUL_INITIALS,
];

/** Where the learner meets a letter. */
export type HangulPlaybackRole = 'letter' | 'lesson' | 'initial' | 'vowel' | 'final';

const FOLDER = 'starter_audio/';

/** The clip of a single letter or syllable, whose names follow one rule. Words have none: the Korean voice speaks them. */
export function resolveStarterAudioAsset(text: string): string | null {
  const clip = hangulClip(text.trim());
  return clip && FOLDER + clip;
}

/** How many texts have a clip: every syllable and letter, but none with ㅆ at its start. @public */
export const STARTER_AUDIO_TARGET_COUNT =
  (HANGUL_INITIALS.length - 1) * HANGUL_MEDIALS.length * HANGUL_FINALS.length +
  (HANGUL_LETTER_GLYPHS.length - 1);

/** Letters, voices that say a syllable or a short word, bare syllables, and sounds without a vowel. */
const HANGUL_CLIP = /^(letter|voice|syllable|sound)_/;

/** Whether a clip may stand for a letter by itself; those of other syllables may not. */
export const isBundledHangulStarterAsset = (path?: string | null): boolean =>
  HANGUL_CLIP.test(path?.split('/').at(-1) ?? '');

const isVowel = (letter: string) => /[ㅏ-ㅣ]/.test(letter);

function candidates(glyph: string, role: HangulPlaybackRole): (string | null)[] {
  const form = syllableOfLetter(glyph);
  switch (role) {
    case 'letter':
      return [glyph, form];
    case 'lesson':
      return isBundledHangulStarterAsset(resolveStarterAudioAsset(glyph)) ? [glyph, form] : [form, glyph];
    case 'initial':
      return [glyph, isVowel(glyph) ? null : form];
    case 'vowel':
      return [glyph, isVowel(glyph) ? form : null];
    case 'final':
      return [syllableOfFinal(glyph) ?? (isVowel(glyph) ? null : form), glyph];
  }
}

/** The texts whose clips can voice a letter, the best first; none for the sign that stands for "no final". */
export function hangulJamoPlaybackKeys(glyph: string, role: HangulPlaybackRole = 'letter'): string[] {
  const letter = glyph.trim();
  if (!letter || letter === '—') return [];
  return [...new Set(candidates(letter, role).filter((text) => text !== null))];
}
