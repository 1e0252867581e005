import { apiClient } from '../api/apiClient';

const post = (path: string, body: object) => apiClient.post<unknown>(`/api/words/word-tree/${path}`, body);

/** @public So far, no page draws a tree of words. */
export const InputMode = { HANDWRITING: 'handwriting', TYPING: 'typing' } as const;

/** @public */
export const wordTreeApi = {
  getWordTreeWords: (userId: string) => post('words', { userId }),
  completeWord: (request: object) => post('complete', request),
  getProgress: (userId: string, bookId: string) => post('progress', { userId, bookId }),
  resetProgress: (request: object) => post('reset', request),
  updateShape: (request: object) => post('update-shape', request),
  getLearningHistory: (userId: string, bookId: string) => post('learning-history', { userId, bookId }),
};
