import { apiClient } from '../api/apiClient';
import type { LanguageCode } from '../language';
import type { ActiveBook } from '../records/book';
import type { WordPracticeSource } from '../records/study';

export const defaultWordPracticeSource = (languageCode: LanguageCode): WordPracticeSource => ({
  languageCode,
  source: 'active_book',
  mastery: 'pending',
  lastRating: 'all',
  dueOnly: false,
  roundSize: 20,
});

/** The book being studied, and the range of words that practice draws from. */
export const activeBookApi = {
  getWordPracticeSource: (languageCode: string) =>
    apiClient.get<WordPracticeSource>(
      `/api/user/word-practice-source?languageCode=${encodeURIComponent(languageCode)}`,
    ),
  setWordPracticeSource: (source: WordPracticeSource) =>
    apiClient.put<WordPracticeSource>('/api/user/word-practice-source', source),

  getActiveBook: (userId: string, languageCode: string) =>
    apiClient.post<ActiveBook>('/api/user/active-book/get', { userId, languageCode }),
  setActiveBook: (request: { userId: string; bookId: string; bookType: string; languageCode: string }) =>
    apiClient.post<unknown>('/api/user/active-book', request),
  clearActiveBook: (userId: string, languageCode: string) =>
    apiClient.delete<unknown>(`/api/user/active-book?userId=${userId}&languageCode=${languageCode}`),
};
