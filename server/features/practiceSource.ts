import { defaultWordPracticeSource } from '../../src/core/endpoints/activeBookApi';
import type { LanguageCode } from '../../src/core/language';
import type { WordPracticeSource } from '../../src/core/records/study';
import type { Call } from '../call';
import { type Change, collection, save } from '../records';

const sources = (userId: string) => collection<WordPracticeSource>(`practice-source/${userId}`);

const sourceOf = (userId: string, language: LanguageCode): WordPracticeSource =>
  sources(userId).get(language) ?? defaultWordPracticeSource(language);

export const sourceChange = (
  userId: string,
  language: LanguageCode,
  now: number,
  changed: Partial<WordPracticeSource>,
): Change =>
  sources(userId).put(language, {
    ...sourceOf(userId, language),
    ...changed,
    updatedAt: new Date(now).toISOString(),
  });

export const read = ({ learner, language }: Call) => sourceOf(learner.id, language);

export function write({ learner, language, input, now }: Call): WordPracticeSource {
  const old = sourceOf(learner.id, language);
  const change = sourceChange(learner.id, language, now, {
    source: input.oneOf('source', ['active_book', 'wrong_answers']) ?? old.source,
    mastery: input.oneOf('mastery', ['pending', 'mastered', 'all']) ?? old.mastery,
    lastRating: input.oneOf('lastRating', ['all', 'forgot', 'hard']) ?? old.lastRating,
    dueOnly: input.flag('dueOnly') ?? old.dueOnly,
    roundSize: input.count('roundSize', old.roundSize, 1, 200),
    // A record without these narrows nothing.
    minErrors: input.count('minErrors', 0) || undefined,
    wordId: input.maybeText('wordId'),
    search: input.maybeText('search'),
  });
  save(change);
  return sourceOf(learner.id, language);
}
