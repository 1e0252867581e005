import { type InferOutput, optional, strictObject } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { choiceQuestion } from './sentence';

/** A sentence of the lesson, as it is said. */
const example = strictObject({ sentence: text, translation: bilingual, note: bilingual });

const coaching = strictObject({
  intro: bilingual,
  objective: bilingual,
  /** The place of the example that the lesson turns around, counted from 0. */
  focusExample: number,
  focusReason: bilingual,
  listenFor: bilingual,
  personalPrompt: bilingual,
  hint: bilingual,
  takeaway: bilingual,
  /** To be read, not to be ticked. */
  checkpoints: list(bilingual, 1),
});

/** src/data/<language>/academy/<id>.json */
export const academyLessonFile = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^[a-z]{2}(-[a-z0-9]+)+$/, 'the language and small letters, like fr-start-08'),
  section: text,
  title: bilingual,
  summary: bilingual,
  explanation: bilingual,
  examples: list(example, 1),
  vocabulary: list(strictObject({ word: text, meaning: bilingual })),
  quiz: list(choiceQuestion),
  coaching: optional(coaching),
  /** Spanish only: a task of one's own. */
  practice: optional(strictObject({ prompt: bilingual, modelAnswer: text, checklist: list(bilingual, 1) })),
  /** Spanish only. */
  level: optional(oneOf('A1', 'A2', 'B1')),
});

const ids = optional(list(text));

/** What belongs to the Spanish course alone. */
const spanishAcademy = strictObject({
  labels: strictObject({
    examples: bilingual,
    quiz: bilingual,
    back: bilingual,
    complete: bilingual,
    completed: bilingual,
    vocabulary: bilingual,
    practice: bilingual,
    model: bilingual,
    answerAll: bilingual,
    all: bilingual,
    empty: bilingual,
    original: bilingual,
  }),
  titles: strictObject({
    spanishPronunciation: bilingual,
    grammar: bilingual,
    spanishVerbs: bilingual,
    spanishWorld: bilingual,
    exam: bilingual,
    scenario: bilingual,
  }),
  /** The lessons of the section "scenario" are listed in the stages of their themes. */
  scenarioThemes: list(
    strictObject({
      id: text,
      title: bilingual,
      stages: list(strictObject({ id: text, title: bilingual, lessons: list(text) }), 1),
    }),
  ),
});

/** src/data/<language>/academy/course.json: the lessons of each section in course order. */
export const academyCourseFile = strictObject({
  starter: ids,
  grammar: ids,
  exam: ids,
  spanishPronunciation: ids,
  spanishVerbs: ids,
  spanishWorld: ids,
  spanish: optional(spanishAcademy),
});

export type AcademyLessonFile = InferOutput<typeof academyLessonFile>;
export type AcademyCourseFile = InferOutput<typeof academyCourseFile>;
export type SpanishAcademyContent = InferOutput<typeof spanishAcademy>;
