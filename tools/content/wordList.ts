import type { WordEntry } from '../../src/data/wordFile';

/** What presses and lists need of an entry: a third of it, so that the first text with words needs no whole book. */
export const listedEntry = ({
  accent,
  conjugation,
  syllables,
  classifiers,
  grammar,
  scenes,
  ...entry
}: WordEntry): WordEntry => ({
  ...entry,
  senses: entry.senses.map(({ class: code, meaning, examples }) => ({ class: code, meaning, examples })),
  collocations: entry.collocations?.map(({ pattern, meaning }) => ({ pattern, meaning })),
  derivatives: entry.derivatives?.map(({ word, class: code, meaning }) => ({ word, class: code, meaning })),
});
