import { apiClient } from '../api/apiClient';
import type { LearningType, PlanWord } from '../records/word';

export const dailySessionApi = {
  /** At most 200 ids a request. */
  getWordsByIds: (wordIds: string[], learningTypes: Record<string, LearningType>) =>
    apiClient.post<{ words?: PlanWord[] }>('/api/words/daily-session/words-by-ids', {
      wordIds,
      learningTypes,
    }),
  getWordsWithAIContent: (
    userId: string,
    languageCode: string,
    limit = 10,
    updatedAfter?: string,
    random = false,
  ) =>
    apiClient.post<unknown>('/api/words/daily-session/debug-words', {
      userId,
      languageCode,
      limit,
      updatedAfter,
      random,
    }),
};
