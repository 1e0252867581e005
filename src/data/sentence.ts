import { type InferOutput, optional, strictObject, union } from 'valibot';
import { bilingual, list, number, oneOf, text } from './schema';
import wordClasses from './wordClasses.json';

// What word books and courses have in common.

/** A key of src/data/wordClasses.json. */
export const wordClass = oneOf(...Object.keys(wordClasses));

/** A word of a sentence, so that a tap on it needs no server. */
export const exampleWord = strictObject({
  /** Exactly as it stands in the sentence, particle or ending included. */
  token: text,
  /** Its dictionary form. */
  term: text,
  meaning: bilingual,
  /** How this very form sounds, not its dictionary form. */
  reading: optional(text),
  class: optional(wordClass),
  /** What the form says: tense, politeness, particle. */
  note: optional(bilingual),
});

/** Cantonese: the text beside it is Hong Kong's in Traditional characters; without `gz` Guangzhou says the same. */
export const cantonese = strictObject({
  hans: text,
  gz: optional(strictObject({ hant: text, hans: text, jyutping: optional(text) })),
});

export const sentence = strictObject({
  text,
  meaning: bilingual,
  words: optional(list(exampleWord)),
  cantonese: optional(cantonese),
});

/** One line of a conversation. */
export const spokenLine = strictObject({
  speaker: text,
  target: text,
  reading: optional(text),
  meaning: bilingual,
  cantonese: optional(cantonese),
});

/** What leads a learner through one lesson: before it, while practising, and at its end. */
export const lessonCoach = strictObject({
  objective: bilingual,
  opening: bilingual,
  focus: bilingual,
  personalTask: bilingual,
  hint: bilingual,
  checkpoints: list(bilingual, 1),
  recallQuestion: bilingual,
  recallAnswer: bilingual,
});

const question = {
  question: bilingual,
  /** The place of the right option, counted from 0. */
  answer: number,
  explanation: bilingual,
};

/** A plain text is written in the learning language and looks the same in every interface language. */
export const choices = list(union([text, bilingual]), 2);
export const choiceQuestion = strictObject({ ...question, options: choices });
export const hintedQuestion = strictObject({ ...question, options: choices, hint: bilingual });

export type LessonCoach = InferOutput<typeof lessonCoach>;
export type ChoiceQuestion = InferOutput<typeof choiceQuestion>;
