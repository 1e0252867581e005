import type { InkTrace } from '../../core/records/ink';

/** The ink of a word, each piece under the place of its first character. */
export type WordInk = ReadonlyMap<number, InkTrace>;

/** Adds what was just written. A word that was begun again leaves nothing of the older ink. */
export const withInk = (inks: WordInk | undefined, index: number, ink: InkTrace): WordInk =>
  new Map(index === 0 ? [] : inks).set(index, ink);
