import { boolean, type InferOutput, optional, record, strictObject } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { cantonese, exampleWord, lessonCoach, spokenLine, wordClass } from './sentence';

/** What a lesson teaches: a letter, a syllable, a word or an expression. */
const studyItem = strictObject({
  /** Reviews are kept under it: never change one. What shares a card is joined by " · ". */
  front: text,
  reading: optional(text),
  /** What is said aloud; what shares a card is joined by blanks. */
  speakText: text,
  meaning: bilingual,
  detail: optional(bilingual),
  quizCue: bilingual,
  memoryTip: optional(bilingual),
  origin: optional(bilingual),
  /** Only where no row of `words` says it. */
  class: optional(wordClass),
  /** Only where it does not fit everywhere. */
  register: optional(oneOf('polite', 'casual', 'formal', 'respectful', 'humble', 'spoken', 'written')),
  /** A sentence that stands nowhere else in the lesson. */
  example: optional(
    strictObject({ text, reading: optional(text), meaning: bilingual, cantonese: optional(cantonese) }),
  ),
  /** One for each of those that share the card. */
  shapes: optional(list(strictObject({ meaning: bilingual, detail: bilingual }), 2)),
  cantonese: optional(cantonese),
});

const skin = strictObject({
  scene: bilingual,
  vocabExtra: list(
    strictObject({
      target: text,
      reading: optional(text),
      meaning: bilingual,
      cantonese: optional(cantonese),
    }),
  ),
  dialogue: list(spokenLine, 4),
});

/** What can be read and answered without a sound. */
const question = strictObject({
  prompt: bilingual,
  /** In the learning language. */
  options: list(text, 3),
  /** The place of the right option, counted from 0. */
  answer: number,
});

/** src/data/<language>/starter/<id>.json */
export const starterLessonFile = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^[a-z]+_s[0-2]_l\d\d$/, 'language, stage and lesson, like kr_s1_l01'),
  title: bilingual,
  subtitle: bilingual,
  /** The grammar of a conversation, or the letters of a lesson that teaches them. */
  pattern: optional(bilingual),
  explanation: optional(bilingual),
  isReview: optional(boolean()),
  grammarExamples: optional(
    list(
      strictObject({
        text,
        reading: optional(text),
        meaning: bilingual,
        cantonese: optional(cantonese),
      }),
      1,
    ),
  ),
  studyItems: list(studyItem, 1),
  /** A row for each word of examples and scenes, in the form and the sense that it has there. */
  words: optional(list(exampleWord)),
  /** The scene for each goal; `core` where the course has only one. */
  skins: optional(record(text, skin)),
  /** Asked instead of those that are made of the study items and the examples. */
  questions: optional(list(question, 3)),
  coach: optional(lessonCoach),
});

/** Korean: 해요 among people who know one another, 합쇼 before guests and in speeches. */
const speechLevel = oneOf('haeyo', 'hapsyo');

/** src/data/<language>/starter/<lesson>/goals.json: the lesson again, for learners who learn for something. */
export const starterGoalsFile = strictObject({
  /** Which of the words that the lesson teaches are new in the course. */
  newCommon: list(text, 1),
  /** By the name of the goal. The scene for everybody, `core`, stands in the lesson. */
  skins: record(
    text,
    strictObject({
      ...skin.entries,
      dialogue: list(strictObject({ ...spokenLine.entries, speechLevel }), 4),
    }),
  ),
  /** By the name of the goal, `core` among them: two sentences to know by ear, and one to repeat. */
  exercises: record(
    text,
    strictObject({
      heard: list(strictObject({ options: list(text, 3), answer: number }), 2),
      repeat: text,
    }),
  ),
  /** A row for each word of these texts that has none in the lesson. */
  words: list(exampleWord),
});

/** src/data/<language>/starter/course.json: the units in course order. */
export const starterCourseFile = strictObject({
  /**
   * Who is heard as a woman or a man, the main characters first; those of the scenarios by their English names. Anybody
   * else of a conversation takes a voice that is left.
   */
  speakers: optional(record(text, oneOf('woman', 'man'))),
  units: list(
    strictObject({
      unit: number,
      stage: number,
      mark: text,
      title: bilingual,
      subtitle: bilingual,
      lessons: list(text, 1),
    }),
    1,
  ),
});

/** src/data/<language>/starter/tracks.json: what leads from step to step, a row of seven sentences for each goal. */
export const starterTracksFile = record(text, list(bilingual, 7));

export type StarterLessonFile = InferOutput<typeof starterLessonFile>;
export type StarterGoalsFile = InferOutput<typeof starterGoalsFile>;
export type StarterCourseFile = InferOutput<typeof starterCourseFile>;
