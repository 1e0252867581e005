import type { InlineLookup } from '../core/records/word';
import type { Bilingual, Example, ExampleWord, Sense, WordEntry } from '../data/wordFile';
import { lookupOf, type Say } from '../lang/wordRows';

/** The word itself, as one of its senses has it. */
const itself = ({ word, reading, kana }: WordEntry, { class: code, meaning }: Sense): ExampleWord => ({
  token: word,
  term: word,
  reading: kana ?? reading,
  class: code,
  meaning,
});

/** Patterns and particles: the short form, and a sentence that has it. */
type Shown = {
  pattern?: string;
  example?: string;
  meaning?: Bilingual;
  exampleMeaning?: Bilingual;
  words?: ExampleWord[];
};

const textsOf = ({ pattern, meaning, example, exampleMeaning, words }: Shown): Example[] =>
  [
    { text: pattern, meaning },
    { text: example, meaning: exampleMeaning },
  ].flatMap(({ text, meaning: translation }) =>
    text && translation ? [{ text, meaning: translation, words }] : [],
  );

const inContext = ({ text, meaning, words = [] }: Example, say: Say): InlineLookup[] =>
  words.map((word) => ({
    ...lookupOf(word, say),
    contextSentence: text,
    contextTranslation: say(meaning),
  }));

/** What stands in the sentences of one sense: there the word means just this. */
function senseLookups(entry: WordEntry, sense: Sense, say: Say): InlineLookup[] {
  const shown: Shown[] = [...(sense.patterns ?? []), ...(sense.usage?.particles ?? [])];
  const sentences = [...sense.examples, ...shown.flatMap(textsOf).map((text) => ({ ...text, words: [] }))];
  return sentences.flatMap((text) =>
    inContext({ ...text, words: [...(text.words ?? []), itself(entry, sense)] }, say),
  );
}

/** The patterns and common phrases, each with its sentence. */
const phrasesOf = ({ senses, collocations = [] }: WordEntry): Shown[] => [
  ...senses.flatMap(({ patterns = [] }) => patterns),
  ...collocations,
];

/** What a word means in a phrase holds there: 걸렸어요 is about a cold, and elsewhere about time. */
function phraseLookups(entry: WordEntry, say: Say): InlineLookup[] {
  const phrases = phrasesOf(entry);
  const texts = phrases.flatMap(({ pattern = '', example = '' }) => [pattern, example]);
  return [
    ...phrases.flatMap(textsOf).flatMap((text) => inContext(text, say)),
    ...(entry.words ?? []).flatMap((word) => {
      const places = [...new Set(texts)].filter((text) => text.includes(word.token));
      const lookup = lookupOf(word, say);
      return places.length > 0 ? places.map((contextSentence) => ({ ...lookup, contextSentence })) : lookup;
    }),
  ];
}

/** An answer for every word of the entry's texts. Outside its sentences the earlier one holds. */
export const lookupsOf = (entry: WordEntry, say: Say): InlineLookup[] => [
  ...[
    ...entry.senses.slice(0, 1).map((sense) => itself(entry, sense)),
    ...(entry.derivatives ?? []).map((derived) => ({ ...derived, token: derived.word, term: derived.word })),
  ].map((word) => lookupOf(word, say)),
  ...phraseLookups(entry, say),
  ...entry.senses.flatMap((sense) => senseLookups(entry, sense, say)),
];

/** Every word that the texts of the entry explain. */
export const everyExplainedWord = ({ senses, words = [] }: WordEntry): ExampleWord[] => [
  ...senses.flatMap(({ examples }) => examples.flatMap((example) => example.words ?? [])),
  ...words,
];
