import { apiClient } from '../api/apiClient';
import type { BoardResult, GameWordList, WordResult } from '../records/practice';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/eliminate/${path}`, body);

/** The eliminate game; the word-match game takes its words here too. */
export const eliminateApi = {
  getEliminateWords: ({ userId, count = 8, order = 'random', language }: GameWordsRequest) =>
    post<GameWordList>('words', { userId, count, order, language }),
  submitEliminateResult: (result: BoardResult & { results: WordResult[]; mistakeCount: number }) =>
    post('submit', result),
  getEliminateStats: (userId: string, courseId: string) => post('stats', { userId, courseId }),
  getEliminateLearningHistory: (userId: string, courseId: string) =>
    post('learning-history', { userId, courseId }),
  getEliminateSettings: () => apiClient.get<unknown>('/api/words/eliminate/settings'),
  updateEliminateSettings: (settings: object) =>
    apiClient.put<unknown>('/api/words/eliminate/settings', settings),
};

export interface GameWordsRequest {
  userId: string;
  count?: number;
  order?: string;
  language: string;
}
