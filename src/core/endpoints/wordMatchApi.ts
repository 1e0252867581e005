import { apiClient } from '../api/apiClient';
import type { GameResult, WordResult } from '../records/practice';

export const wordMatchApi = {
  submitResult: (result: GameResult & { courseId: string; pairs: WordResult[]; elapsedTime: 0 }) =>
    apiClient.post<unknown>('/api/words/word-match/submit', result),
};
