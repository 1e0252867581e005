import type { ComposerJamo, ComposerTables } from '../../../courses/starter/letters/composerTables';
import { writeSyllable } from '../../../lang/korean/hangulSyllables';

export const ROLES = ['initial', 'vowel', 'final'] as const;
export type SyllableRole = (typeof ROLES)[number];

/** The chosen letter for each place. A final of 0 means none. */
export interface Parts {
  initial: number | null;
  vowel: number | null;
  final: number;
}

export const FIRST_SYLLABLE: Parts = { initial: 0, vowel: 0, final: 0 };
export const NOTHING: Parts = { initial: null, vowel: null, final: 0 };

export const isEmpty = ({ initial, vowel, final }: Parts): boolean =>
  initial === null && vowel === null && final === 0;

/** The syllable, once it has an initial and a vowel. */
export const syllableOf = ({ initial, vowel, final }: Parts): string | null =>
  initial === null || vowel === null ? null : writeSyllable({ initial, vowel, final });

/** Takes away the part that was written last. */
export function withoutLast(parts: Parts): Parts {
  if (parts.final !== 0) return { ...parts, final: 0 };
  return parts.vowel === null ? NOTHING : { ...parts, vowel: null };
}

type Chosen = Record<SyllableRole, ComposerJamo | undefined>;

export function chosenJamo(parts: Parts, { cho, jung, jong, jongDouble }: ComposerTables): Chosen {
  const find = (list: ComposerJamo[], index: number | null) => list.find(({ i }) => i === index);
  return {
    initial: find(cho, parts.initial),
    vowel: find(jung, parts.vowel),
    final: parts.final === 0 ? undefined : find([...jong, ...jongDouble], parts.final),
  };
}

export const readingOf = (chosen: Chosen): string => ROLES.map((role) => chosen[role]?.r ?? '').join('');
