import { type InferOutput, optional, strictObject } from 'valibot';
import { bilingual, list, matching, number, text } from './schema';
import { cantonese, exampleWord, hintedQuestion, lessonCoach, spokenLine } from './sentence';

const example = strictObject({
  text,
  /** Not in Korean, where it is made by rule, and not in Spanish. */
  reading: optional(text),
  meaning: bilingual,
  /** Word for word, where that explains the sentence. */
  literal: optional(bilingual),
  note: optional(bilingual),
  /** The piece that carries the pattern. Korean shows `steps` instead. */
  highlight: optional(text),
  cantonese: optional(cantonese),
  /** Korean: how the sentence is built, a change a line. */
  steps: optional(list(text, 1)),
  /** Korean: what sounds other than it is written. */
  sound: optional(strictObject({ written: text, spoken: text, rule: bilingual })),
});

/** src/data/<language>/grammar/<id>.json: all that is told of one point. Lesson, card and chapter are made from it. */
export const grammarPointFile = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^[a-z0-9]+(-[a-z0-9]+)*$/, 'small letters, its words joined by "-"'),
  /** In the learning language. */
  name: text,
  title: bilingual,
  category: bilingual,
  summary: bilingual,
  pattern: bilingual,
  /** When one says it. */
  use: bilingual,
  /** How it is built. */
  form: bilingual,
  tip: bilingual,
  mistake: bilingual,
  /** What one can do with it. */
  whyItMatters: optional(bilingual),
  /** Build one sentence, a step a line. */
  steps: optional(list(bilingual, 3)),
  /** How it differs from its neighbour. */
  compare: optional(bilingual),
  examples: list(example, 3),
  /** Korean: where the lesson begins. */
  scene: optional(strictObject({ title: bilingual, dialogue: list(spokenLine, 2) })),
  /** A row for each word of the examples and the scene, in the form and the sense that it has there. */
  words: list(exampleWord),
  /** Korean: the same for its name and the answers to its questions. The lesson lists only `words`. */
  moreWords: optional(list(exampleWord, 1)),
  quiz: list(hintedQuestion, 2),
  /** Korean: goes with the lesson. */
  coach: optional(lessonCoach),
});

const unit = strictObject({
  id: text,
  name: text,
  title: bilingual,
  about: bilingual,
  category: bilingual,
  /** Not in Korean, where the blocks have them. */
  points: optional(list(text, 1)),
});

const named = { name: strictObject({ ...bilingual.entries, ja: optional(text) }), about: bilingual };

/** src/data/<language>/grammar/course.json */
export const grammarCourseFile = strictObject({
  units: list(unit, 1),
  /** Korean: where the lessons stand in the route of the starter course. */
  blocks: optional(
    list(
      strictObject({ id: text, afterCoreUnit: number, mark: text, title: bilingual, points: list(text, 1) }),
    ),
  ),
  /** The chapters of the library, by level and topic. */
  library: optional(
    list(
      strictObject({
        id: text,
        ...named,
        topics: list(strictObject({ id: text, ...named, points: list(text, 1) }), 1),
      }),
    ),
  ),
  /** Advice on the whole course, and errors that learners make all through it: they go with its stand-by. */
  tips: optional(list(strictObject({ iconKey: text, title: bilingual, content: bilingual }))),
  mistakes: optional(
    list(strictObject({ tag: bilingual, wrong: text, correct: text, explanation: bilingual })),
  ),
});

export type GrammarPointFile = InferOutput<typeof grammarPointFile>;
export type GrammarCourseFile = InferOutput<typeof grammarCourseFile>;
