import { apiClient } from '../api/apiClient';
import type { BoardResult, WordResult } from '../records/practice';

interface WordMatchResultRequest extends BoardResult {
  pairs: WordResult[];
}

export const wordMatchApi = {
  submitResult: (result: WordMatchResultRequest) =>
    apiClient.post<unknown>('/api/words/word-match/submit', result),
};
