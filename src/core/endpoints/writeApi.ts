import { apiClient } from '../api/apiClient';
import type { InkStroke } from '../records/ink';
import type { GameResult, GameWordList, PlannedPracticeWord, WordResult } from '../records/practice';

const post = <T = unknown>(path: string, body: object) => apiClient.post<T>(`/api/words/write/${path}`, body);

interface WriteResultRequest extends GameResult, WordResult {
  courseId: string;
}

export const writeApi = {
  getTodayPlanWords: (userId: string, bookId: string) =>
    post<{ words: PlannedPracticeWord[] }>('today-plan-words', { userId, bookId }),
  submitWriteResult: (result: WriteResultRequest) => post('submit', result),
  getWriteWords: ({ userId, count = 20, language }: { userId: string; count?: number; language: string }) =>
    post<GameWordList>('words', { userId, count, language }),
  getPracticeStats: (userId: string, courseId: string) => post('stats', { userId, courseId }),
  getLearningHistory: (userId: string, courseId: string) => post('learning-history', { userId, courseId }),
  recognizeHandwriting: (trace: InkStroke[], language: string, width: number, height: number) =>
    post<{ results?: string[] }>('handwriting-recognize', {
      trace,
      language,
      width: Math.round(width),
      height: Math.round(height),
    }),
};
