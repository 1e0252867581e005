import type { Bilingual } from '../../../data/wordFile';

/** A word whose letters are another word, too, and the text around it where it is this one. */
export interface Homograph {
  /** In small letters. */
  token: string | RegExp;
  after?: RegExp;
  before?: RegExp;
  /** The word of the dictionary. */
  word: string;
  /** Only where the dictionary itself does not tell the meanings apart. */
  sense?: { class: string; meaning: Bilingual };
}

/** The end of a sentence. */
export const ENDS = /^\s*(?:[.?!…~]|$)/;

export const sense = (code: string, zh: string, en: string): Homograph['sense'] => ({
  class: code,
  meaning: { zh, en },
});
