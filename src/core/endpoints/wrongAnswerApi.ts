import { apiClient } from '../api/apiClient';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/wrong-answers/${path}`, body);

export interface WrongAnswerEvent {
  id: string;
  errorAt: string;
  /** Where the word was answered wrong. */
  module: 'vocabulary' | 'classroom' | 'write' | 'typing' | 'origami' | 'match' | 'eliminate' | 'listening';
}

export const wrongAnswerApi = {
  updateAttempt: (request: {
    userId: string;
    wordId: string;
    rating: 0 | 1 | 2;
    isCorrect: boolean;
    actionId: string;
    handwriting?: boolean;
    fromMemory?: boolean;
  }) => post('update-attempt', request),
  getWrongAnswerByWordId: (userId: string, wordId: string) =>
    post<{ id: string }>('detail', { userId, wordId }),
  getErrorHistory: (id: string) => post<WrongAnswerEvent[]>('history', { id }),

  recordWrongAnswer: (request: object) => post('record', request),
  getWrongAnswerList: (request: object) => post('list', request),
  getWrongAnswerStats: (userId: string, languageCode: string) => post('stats', { userId, languageCode }),
  markAsMastered: (wrongAnswerRecordId: string, autoMastered = false) =>
    post('master', { wrongAnswerRecordId, autoMastered }),
  getReviewList: (request: object) => post('review-list', request),
  deleteWrongAnswer: (id: string) => post('delete', { id }),
  batchMarkMastered: (ids: string[]) => post('batch-master', { ids }),
};
