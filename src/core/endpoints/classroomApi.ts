import { apiClient } from '../api/apiClient';
import type { HandwritingRecognitionRequest, InkStroke } from '../records/ink';
import type { RatedWord, RateWordRequest, WordAIContent, WordAudio } from '../records/practice';
import { userCache } from '../userCache';
import { getPublic } from './publicRequest';
import { vocabularyBookAt } from './vocabularyBook';

export const SESSION_HANDWRITING_RECOGNIZE_PATH = '/api/classroom/handwriting/recognize';
export const GUEST_HANDWRITING_RECOGNIZE_PATH = '/api/guest/handwriting/recognize';

export const handwritingRecognizePath = (guest: boolean): string =>
  guest ? GUEST_HANDWRITING_RECOGNIZE_PATH : SESSION_HANDWRITING_RECOGNIZE_PATH;

export const classroomApi = {
  getWordAIContent: (wordId: string) =>
    apiClient.get<WordAIContent>(`/api/classroom/word/${encodeURIComponent(wordId)}/ai-content`),
  getPublicWordAIContent: (wordId: string) =>
    getPublic<WordAIContent>(`/api/public/classroom/word/${wordId}/ai-content`),
  rateWord: (request: RateWordRequest) =>
    apiClient.post<RatedWord | null>('/api/classroom/rate-word', request),

  getWordAudio: (wordId: string) => apiClient.post<WordAudio>('/api/classroom/audio/word', { wordId }),
  /** The same for a guest. */
  getPublicWordAudio: (wordId: string) => getPublic<WordAudio>(`/api/public/words/audio/${wordId}`),

  /** Answers the likely texts, best first. */
  recognizeHandwriting: (
    trace: InkStroke[],
    language: string,
    width: number,
    height: number,
    { guest = false } = {},
  ) =>
    apiClient.post<{ results?: string[] }>(
      handwritingRecognizePath(guest),
      {
        trace,
        language,
        width: Math.round(width),
        height: Math.round(height),
      } satisfies HandwritingRecognitionRequest,
      guest,
    ),

  recordWrongAnswer: (request: object) =>
    apiClient.post<unknown>('/api/classroom/wrong-answer/record', request),
  addXP: (amount: number, source = 'classroom') =>
    apiClient.post<unknown>('/api/user/xp', { amount, source }),

  getVocabularyBook: vocabularyBookAt('/api/classroom/book'),
  clearVocabularyBookCache: (userId: string, language: string) =>
    userCache.clearVocabularyBook(userId, language),
};
