import { hangulClip, syllableOfFinal, syllableOfLetter } from '../../lang/korean/hangulSounds';

/** Where the learner meets a letter. */
export type HangulPlaybackRole = 'letter' | 'lesson' | 'initial' | 'vowel' | 'final';

const FOLDER = 'starter_audio/';

/** The clip of a single letter or syllable, whose names follow one rule. Words have none: the Korean voice speaks them. */
export function resolveStarterAudioAsset(text: string): string | null {
  const clip = hangulClip(text.trim());
  return clip && FOLDER + clip;
}

/** Whether a clip may stand for a letter by itself; those of other syllables may not. */
export const isBundledHangulStarterAsset = (path?: string | null): boolean =>
  path?.split('/').at(-1)?.startsWith('letter_') ?? false;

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
