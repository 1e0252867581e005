import { boolean, type InferOutput, optional, record, strictObject, union } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { cantonese, exampleWord, sentence, wordClass } from './sentence';

/** How much of everything a lesson has, so that each takes as long and ends with as much. Its text is one of the last three. */
export const LESSON_MEASURE = {
  vocabulary: 8,
  expressions: 3,
  questions: 4,
  variants: 2,
  tips: 3,
  turns: 10,
  items: 6,
  passageLetters: { from: 140, to: 300 },
} as const;

const spoken = { text, meaning: bilingual, reading: optional(text), cantonese: optional(cantonese) };
const said = strictObject(spoken);

const vocabulary = strictObject({
  word: text,
  /** As it stands in the lesson's text, where that differs. */
  form: optional(text),
  reading: optional(text),
  class: wordClass,
  meaning: bilingual,
  detail: bilingual,
  example: sentence,
  cantonese: optional(cantonese),
});

const turn = strictObject({
  /** Without one the learner speaks. */
  speaker: optional(bilingual),
  ...spoken,
  /** Korean: the same among friends. */
  casual: optional(text),
  note: optional(bilingual),
});

/** In the learning language, in that of the learner, or Cantonese with its other forms. */
const option = union([text, bilingual, strictObject({ text, cantonese })]);
const options = list(option, 2);

/** src/data/<language>/scenario/<theme>/<id>.json. Its text is one of `turns`, `items` and `passage`. */
export const scenarioLessonFile = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^(?!(?:gate|next)$)[a-z0-9]+(-[a-z0-9]+)*$/, 'small letters, its words joined by "-"'),
  level: oneOf('A1', 'A2', 'B1', 'N5', 'N4', 'N3'),
  title: bilingual,
  objective: bilingual,
  scenario: bilingual,
  intro: bilingual,
  /** Korean: a lesson of the first edition of the course, which the radio leaves out. */
  older: optional(boolean()),
  vocabulary: list(vocabulary, 1),
  expressions: list(said, 1),
  turns: optional(list(turn, 2)),
  items: optional(list(strictObject({ heading: bilingual, ...spoken }), 2)),
  passage: optional(strictObject({ title: bilingual, ...spoken })),
  /** A row for every word that is not in the vocabulary, in the form and the sense that it has here. */
  words: list(exampleWord),
  questions: list(
    strictObject({
      question: bilingual,
      options,
      answer: number,
      explanation: bilingual,
      /** A word of the vocabulary; the line that holds it is the one to hear again. */
      word: text,
    }),
    1,
  ),
  culture: optional(strictObject({ title: bilingual, text: bilingual })),
  variants: list(strictObject({ title: bilingual, setup: bilingual, ...spoken })),
  tips: list(strictObject({ title: bilingual, explanation: bilingual, example: said })),
  coaching: optional(
    strictObject({
      listenFor: bilingual,
      personalPrompt: bilingual,
      hint: bilingual,
      checklist: list(bilingual, 1),
      takeaway: bilingual,
    }),
  ),
});

const stage = strictObject({
  id: text,
  symbol: text,
  level: text,
  title: bilingual,
  goal: bilingual,
  lessons: list(text, 1),
});

/** src/data/<language>/scenario/<theme>/theme.json */
export const scenarioThemeFile = strictObject({
  status: oneOf('published', 'planned'),
  symbol: optional(text),
  title: optional(bilingual),
  subtitle: optional(bilingual),
  badge: optional(bilingual),
  stages: optional(list(stage, 1)),
  /** Spanish, where the academy has the stages. */
  lessons: optional(list(text, 1)),
});

/** src/data/<language>/scenario/<theme>/gate.json: the test that closes a theme. */
export const scenarioGateFile = strictObject({
  title: bilingual,
  goal: bilingual,
  variants: list(
    strictObject({
      title: bilingual,
      setup: bilingual,
      questions: list(
        strictObject({
          question: bilingual,
          options,
          answer: number,
          meaning: bilingual,
          explanation: bilingual,
        }),
        1,
      ),
    }),
    1,
  ),
  production: strictObject({ prompt: bilingual, ...spoken, checklist: list(bilingual, 1) }),
});

/** src/data/<language>/scenario/course.json: the themes in course order. */
export const scenarioCourseFile = strictObject({
  themes: list(text, 1),
  /** How much of a gate has to be right, if not 0.8. */
  passRatio: optional(number),
});

/** src/data/kr/scenario/clips.json: the recording of each text, named by the first 20 digits of its SHA-256. */
export const scenarioClipsFile = strictObject({
  version: text,
  /** A folder on the media origin, with "/" at its end. */
  baseURL: matching(/^https:\/\/.+\/$/, 'an address that ends with "/"'),
  clips: record(text, matching(/^[0-9a-f]{20}$/, '20 small hexadecimal digits')),
});

export type ScenarioClipMap = InferOutput<typeof scenarioClipsFile>;
export type ScenarioLessonFile = InferOutput<typeof scenarioLessonFile>;
export type ScenarioThemeFile = InferOutput<typeof scenarioThemeFile>;
export type ScenarioGateFile = InferOutput<typeof scenarioGateFile>;
export type ScenarioCourseFile = InferOutput<typeof scenarioCourseFile>;
