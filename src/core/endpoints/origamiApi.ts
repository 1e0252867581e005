/*
 * Fetches the words of a game, submits its result and reads statistics, history and settings. The
 * settings are read with GET and written with PUT on one path, and the rest are POSTs.
 */
import { apiClient } from '../api/apiClient';
import type { GameResult, GameWordList, WordResult } from '../records/practice';
import type { GameWordsRequest } from './eliminateApi';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/origami/${path}`, body);

interface OrigamiResultRequest extends GameResult {
  courseId: string;
  /** A word counts as correct when both its meaning and the word itself were answered right. */
  results: WordResult[];
}

export const origamiApi = {
  // Just these four members are sent, whatever else the request holds. Count and order have
  // defaults, but a missing language stays undefined.
  getOrigamiWords: ({ userId, count = 10, order = 'random', language }: GameWordsRequest) =>
    post<GameWordList>('words', { userId, count, order, language }),
  submitOrigamiResult: (result: OrigamiResultRequest) => post('submit', result),
  getOrigamiStats: (userId: string, courseId: string) => post('stats', { userId, courseId }),
  getOrigamiLearningHistory: (userId: string, courseId: string) =>
    post('learning-history', { userId, courseId }),
  getOrigamiSettings: () => apiClient.get<unknown>('/api/words/origami/settings'),
  updateOrigamiSettings: (settings: object) =>
    apiClient.put<unknown>('/api/words/origami/settings', settings),
};
