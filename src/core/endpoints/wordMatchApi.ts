import { apiClient } from '../api/apiClient';
import type { BoardResult, WordResult } from '../records/practice';

export const wordMatchApi = {
  submitResult: (result: BoardResult & { pairs: WordResult[] }) =>
    apiClient.post<unknown>('/api/words/word-match/submit', result),
};
