import { apiClient } from '../api/apiClient';
import type { GameResult, GameWordList, WordResult } from '../records/practice';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/typing/${path}`, body);

export const typingApi = {
  getTypingWords: (userId: string, bookId: string) => post<GameWordList>('words', { userId, bookId }),
  submitTypingResult: (result: GameResult & WordResult & { bookId: string; userInput: string }) =>
    post('submit', result),
  getTypingStats: (userId: string, bookId: string) => post('stats', { userId, bookId }),
  getLearningHistory: (userId: string, bookId: string) => post('learning-history', { userId, bookId }),
  getTypingSettings: (userId: string, bookId: string) => post('settings-get', { userId, bookId }),
  updateTypingSettings: (settings: object) => post('settings', settings),
};
