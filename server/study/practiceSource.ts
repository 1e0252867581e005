import { defaultWordPracticeSource } from '../../src/core/endpoints/activeBookApi';
import type { LanguageCode } from '../../src/core/language';
import type { WordPracticeSource } from '../../src/core/records/study';
import { type Change, collection } from '../records';

const sources = (userId: string) => collection<WordPracticeSource>(`practice-source/${userId}`);

export const sourceOf = (userId: string, language: LanguageCode): WordPracticeSource =>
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
