import * as v from 'valibot';
import type { ClassroomWord } from '../../../core/records/word';
import type { PracticeRound } from '../../../learning/practice/useWrongPractice';

// The members that a stored run must have. Without one of them it is ignored; all others may be missing.

const ids = v.optional(v.array(v.string()), []);
const count = v.optional(v.number(), 0);
const records = v.nullish(v.array(v.looseObject({})));
const rating = v.picklist([0, 1, 2]);

const state = v.object({
  phase: v.picklist(['learn', 'test', 'result']),
  stage: v.picklist(['review', 'new', 'retry']),
  ids,
  reviewIds: ids,
  learnIds: ids,
  learnIndex: count,
  learnPassedCount: count,
  learnedIds: ids,
  testQueue: ids,
  testCursor: count,
  testedIds: ids,
  ratings: v.optional(v.record(v.string(), v.picklist(['again', 'hard', 'good'])), {}),
});

const sense = v.looseObject({
  translation: v.string(),
  examples: v.array(v.looseObject({ jp: v.string() })),
  grammarPatterns: v.array(v.looseObject({})),
  confusionPoints: v.array(v.looseObject({})),
});

/** Words of the built-in book are stored without their senses, which are looked up in the book again. */
export type StoredWord = Omit<ClassroomWord, 'classes'> & Partial<Pick<ClassroomWord, 'classes'>>;

const word = v.looseObject({
  id: v.string(),
  word: v.string(),
  translation: v.string(),
  reading: v.nullish(v.string()),
  learningType: v.pipe(
    v.nullish(v.picklist(['new', 'review'])),
    v.transform((type) => type ?? undefined),
  ),
  classes: v.optional(v.array(sense)),
  llmLectureSegments: records,
  llmDerivatives: records,
  llmRelatedGrammar: records,
  llmCollocations: records,
  inlineLookups: records,
  llmContext: v.nullish(v.looseObject({ scenarios: records })),
});

const pending = v.object({
  id: v.string(),
  wordId: v.string(),
  rating,
  sent: v.optional(v.array(rating)),
});

export const runRecord = v.object({
  state,
  words: v.pipe(
    v.array(word),
    v.minLength(1),
    v.transform((words) => words as StoredWord[]),
  ),
  startTime: v.fallback(v.number(), () => Date.now()),
  steppedAt: v.fallback(v.number(), () => Date.now()),
  studiedMs: v.fallback(v.number(), 0),
  duration: v.fallback(v.optional(v.number()), undefined),
  pending: v.fallback(v.nullable(pending), null),
  writtenIds: v.fallback(ids, []),
  masteryRevision: v.fallback(v.number(), 0),
  extraBatch: v.fallback(v.boolean(), false),
  isRepeat: v.fallback(v.boolean(), false),
});

const practiceRound = v.looseObject({
  languageCode: v.string(),
  source: v.picklist(['active_book', 'wrong_answers']),
  mastery: v.picklist(['pending', 'mastered', 'all']),
  lastRating: v.picklist(['all', 'forgot', 'hard']),
  dueOnly: v.boolean(),
  roundSize: v.number(),
});

/** The same record, but only the members about practice and reviews. */
export const practiceRecord = v.object({
  wrongPracticeSource: v.fallback(
    v.pipe(
      v.nullable(practiceRound),
      v.transform((round) => round as PracticeRound | null),
    ),
    null,
  ),
});
