import { apiClient } from '../api/apiClient';
import type { LegacyVocabularyBook } from '../records/book';
import { userCache } from '../userCache';
import { cachedRead } from './cachedRead';

/** Two addresses tell the learner's old vocabulary book; the device keeps one answer for both. */
export const vocabularyBookAt =
  (path: string) =>
  (userId: string, language: string, force = false) =>
    cachedRead<LegacyVocabularyBook>({
      entry: {
        get: () => userCache.getVocabularyBook(userId, language),
        set: (book) => userCache.setVocabularyBook(userId, language, book),
      },
      force,
      send: () => apiClient.post<LegacyVocabularyBook>(path, { userId, language }),
      succeeded: (reply) => reply.success === true,
    });
