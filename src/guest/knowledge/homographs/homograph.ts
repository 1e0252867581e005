import type { Bilingual } from '../../../data/wordFile';

/**
 * Whole words, parted by “|”; “…” stands for any letters: 'cup|bottle|glass…'. Or a regular expression, where more than
 * words decides.
 */
export type Words = string | RegExp;

/** A word whose letters are another word, too, and the text around it where it is this one. */
export interface Homograph {
  token: Words;
  /** It stands after these. */
  after?: Words;
  /** It stands before these. */
  before?: Words;
  /** The word of the dictionary, unless it is the token itself. */
  word?: string;
  /** Only where the dictionary itself does not tell the meanings apart. */
  sense?: { class: string; meaning: Bilingual };
}

/** The end of a sentence. */
export const ENDS = /^\s*(?:[.?!…~]|$)/;

export const sense = (code: string, zh: string, en: string): Homograph['sense'] => ({
  class: code,
  meaning: { zh, en },
});
