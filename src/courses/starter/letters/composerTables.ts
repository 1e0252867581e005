import { HANGUL_FINALS, HANGUL_INITIALS, HANGUL_MEDIALS } from '../../../lang/korean/hangulLetters';
import { FINAL_SOUNDS, INITIAL_SOUNDS, VOWEL_SOUNDS } from '../../../lang/korean/hangulSounds';

/** A letter, its sound, and its number among those that can stand in its place. */
export interface ComposerJamo {
  c: string;
  r: string;
  i: number;
}

export interface ComposerTables {
  cho: ComposerJamo[];
  jung: ComposerJamo[];
  /** Begins with "no final". */
  jong: ComposerJamo[];
  jongDouble: ComposerJamo[];
}

const listed = (letters: readonly string[], sounds: readonly string[]): ComposerJamo[] =>
  letters.map((c, i) => ({ c: c || '—', r: sounds[i] ?? '', i }));

const finals = listed(HANGUL_FINALS, FINAL_SOUNDS);
const isCluster = ({ c }: ComposerJamo) => 'ㄳㄵㄶㄺㄻㄼㄽㄾㄿㅀㅄ'.includes(c);

export const composerTables: ComposerTables = {
  cho: listed(HANGUL_INITIALS, INITIAL_SOUNDS),
  jung: listed(HANGUL_MEDIALS, VOWEL_SOUNDS),
  jong: finals.filter((jamo) => !isCluster(jamo)),
  jongDouble: finals.filter(isCluster),
};
