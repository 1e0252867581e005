import type { WordPracticeSource } from '../../../src/core/records/study';
import type { Call } from '../../call';
import { save } from '../../records';
import { sourceChange, sourceOf } from '../../study/practiceSource';

export const read = ({ learner, language }: Call) => sourceOf(learner.id, language);

export function write({ learner, language, input, now }: Call): WordPracticeSource {
  const old = sourceOf(learner.id, language);
  const change = sourceChange(learner.id, language, now, {
    source: input.oneOf('source', ['active_book', 'wrong_answers']) ?? old.source,
    mastery: input.oneOf('mastery', ['pending', 'mastered', 'all']) ?? old.mastery,
    lastRating: input.oneOf('lastRating', ['all', 'forgot', 'hard']) ?? old.lastRating,
    dueOnly: input.flag('dueOnly') ?? old.dueOnly,
    roundSize: input.count('roundSize', old.roundSize, 1, 200),
    // Records without these members do not narrow the practice.
    minErrors: input.count('minErrors', 0) || undefined,
    wordId: input.maybeShort('wordId'),
    search: input.maybeShort('search'),
  });
  save(change);
  return sourceOf(learner.id, language);
}
