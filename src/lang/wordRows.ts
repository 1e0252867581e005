import type { InlineLookup } from '../core/records/word';
import wordClasses from '../data/wordClasses.json';
import type { Bilingual, ExampleWord } from '../data/wordFile';

/** Gives a text in the interface language. */
export type Say = (text: Bilingual | undefined) => string;

export const classOf = (code: string) => wordClasses[code as keyof typeof wordClasses];

/** What an author's row says of a word, as the answer to a tap. */
export const lookupOf = (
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
