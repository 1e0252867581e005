import type { InlineLookup } from '../core/records/word';
import wordClasses from '../data/wordClasses.json';
import type { Bilingual, Example, ExampleWord, Sense, WordEntry } from '../data/wordFile';

/** Gives a text in the interface language. */
export type Say = (text: Bilingual | undefined) => string;

export const classOf = (code: string) => wordClasses[code as keyof typeof wordClasses];

const lookupOf = (
  { token, term, meaning, note, reading, class: code }: ExampleWord,
  say: Say,
): InlineLookup => ({
  sourceToken: token,
  lookupTerm: term,
  meaning: say(meaning),
  detail: say(note),
  reading,
  partOfSpeech: say(classOf(code ?? '')),
});

/** The word itself, as one of its senses has it. */
const itself = ({ word, reading, kana }: WordEntry, { class: code, meaning }: Sense): ExampleWord => ({
  token: word,
  term: word,
  reading: kana ?? reading,
  class: code,
  meaning,
});

/** What stands in the sentences of one sense: there the word means just this. */
function senseLookups(entry: WordEntry, sense: Sense, say: Say): InlineLookup[] {
  const shown = [...(sense.patterns ?? []), ...(sense.usage?.particles ?? [])];
  const sentences: Example[] = [
    ...sense.examples,
    ...shown.flatMap(({ example: text, exampleMeaning: meaning }) =>
      text && meaning ? { text, meaning } : [],
    ),
  ];
  return sentences.flatMap(({ text, meaning, words = [] }) =>
    [...words, itself(entry, sense)].map((word) => ({
      ...lookupOf(word, say),
      contextSentence: text,
      contextTranslation: say(meaning),
    })),
  );
}

/** An answer for every word of the entry's texts. Outside its sentences the earlier one holds. */
export const lookupsOf = (entry: WordEntry, say: Say): InlineLookup[] => [
  ...[
    ...entry.senses.slice(0, 1).map((sense) => itself(entry, sense)),
    ...(entry.derivatives ?? []).map((derived) => ({ ...derived, token: derived.word, term: derived.word })),
    ...(entry.words ?? []),
  ].map((word) => lookupOf(word, say)),
  ...entry.senses.flatMap((sense) => senseLookups(entry, sense, say)),
];
