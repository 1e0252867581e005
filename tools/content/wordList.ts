import type { WordEntry } from '../../src/data/wordFile';

/** What presses and lists need of an entry: a third of it, so that the first text with words needs no whole book. */
export const listedEntry = ({
  id,
  word,
  reading,
  kana,
  phonetic,
  cantonese,
  spanish,
  tip,
  words,
  senses,
  collocations,
  derivatives,
}: WordEntry): WordEntry => ({
  id,
  word,
  reading,
  kana,
  phonetic,
  cantonese,
  spanish,
  tip,
  words,
  senses: senses.map(({ class: code, meaning, examples }) => ({ class: code, meaning, examples })),
  collocations: collocations?.map(({ pattern, meaning }) => ({ pattern, meaning })),
  derivatives: derivatives?.map(({ word, class: code, meaning }) => ({ word, class: code, meaning })),
});
