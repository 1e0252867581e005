import { type InferOutput, optional, strictObject, union } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { cantonese, choiceQuestion, exampleWord } from './sentence';

const example = strictObject({
  text,
  reading: optional(text),
  meaning: bilingual,
  /** Why it is read or said like this. */
  note: optional(bilingual),
  /** Not needed where the example is a single word. */
  words: optional(list(exampleWord, 1)),
  cantonese: optional(cantonese),
});

/** src/data/<language>/specialty/<kind>/<id>.json */
export const specialtyLessonFile = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^[a-z]+(-[a-z0-9]+)+$/, 'small letters with a number, like sc-04'),
  minutes: number,
  level: oneOf('basic', 'core', 'advanced'),
  /** The lesson's name in the learning language. */
  name: optional(text),
  title: bilingual,
  summary: bilingual,
  objectives: list(bilingual, 1),
  /** A line ending in ":" heads what follows; "→" makes a line a formula. */
  rule: bilingual,
  /** How to judge a case, if there is more to it than the rule. */
  steps: optional(list(bilingual, 1)),
  examples: list(example, 2),
  tips: list(bilingual),
  pitfall: optional(bilingual),
  quiz: choiceQuestion,
  drills: optional(list(choiceQuestion, 1)),
  guide: optional(
    strictObject({
      listenFor: bilingual,
      personalTask: bilingual,
      /** A sentence to begin with: plain where it holds nothing but the learning language. */
      hint: union([text, bilingual]),
      selfCheck: list(bilingual, 1),
      recallQuestion: bilingual,
      recallAnswer: bilingual,
    }),
  ),
  /** Japanese conjugation: the points of the starter grammar that it belongs to. */
  relatedGrammar: optional(list(text, 1)),
});

/** src/data/<language>/specialty/<kind>/course.json */
export const specialtyCourseFile = strictObject({
  /** Missing where the course's own header says it. */
  summary: optional(bilingual),
  units: list(
    strictObject({
      id: text,
      title: bilingual,
      /** What it is about. */
      subtitle: bilingual,
      /** What the learner can do after it. */
      outcome: bilingual,
      /** A task that shows it. */
      checkpoint: bilingual,
      lessons: list(text, 1),
    }),
    1,
  ),
});

export type SpecialtyLessonFile = InferOutput<typeof specialtyLessonFile>;
export type SpecialtyCourseFile = InferOutput<typeof specialtyCourseFile>;
