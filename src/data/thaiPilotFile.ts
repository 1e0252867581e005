import { type InferOutput, optional, strictObject, union } from 'valibot';
import { bilingual, list, number, oneOf, text } from './schema';
import { exampleWord } from './sentence';

const recording = strictObject({
  url: text,
  status: oneOf('available', 'planned'),
  /** What it says. A line offers it only when it says just that. */
  text,
});

const question = strictObject({
  id: text,
  /** The rule or the skill that it tests. */
  category: bilingual,
  prompt: bilingual,
  audio: optional(recording),
  options: list(strictObject({ id: text, text: union([text, bilingual]) }), 2),
  /** The id of the right option. */
  answerID: text,
  explanation: bilingual,
});

const unit = {
  /** Progress is stored under it: never change one. */
  id: text,
  title: bilingual,
  subtitle: bilingual,
  objectives: list(bilingual, 1),
  /** The reference that it follows, and where in it. */
  sourceID: text,
  sourceChapter: bilingual,
  sourcePages: optional(list(number, 1)),
  notes: optional(list(bilingual, 1)),
  questions: list(question, 3),
};

const line = strictObject({
  id: text,
  speaker: bilingual,
  text,
  reading: text,
  meaning: bilingual,
  words: list(exampleWord, 1),
});

/** src/data/th/specialty/pilot.json: textbook units, conversations, and questions on how Thai is read. */
export const thaiPilotFile = strictObject({
  id: text,
  /** Answers are kept for one version. */
  version: number,
  title: bilingual,
  about: bilingual,
  sourceReferences: list(strictObject({ id: text, title: bilingual, note: optional(bilingual) }), 1),
  textbookUnits: list(
    strictObject({
      ...unit,
      /** Entries of the word book. */
      wordRefs: list(strictObject({ wordId: text, text, reading: text, meaning: bilingual }), 1),
    }),
    1,
  ),
  conversationUnits: list(strictObject({ ...unit, lines: list(line, 1) }), 1),
  diagnostics: list(question, 1),
});

export type ThaiPilotFile = InferOutput<typeof thaiPilotFile>;
