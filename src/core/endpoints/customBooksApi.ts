import { apiClient } from '../api/apiClient';
import type {
  CollectedStatus,
  CustomBook,
  CustomBookStats,
  CustomBookType,
  CustomBookWord,
  CustomBookWordPage,
  SystemWordHit,
} from '../records/customBook';

const BOOKS = '/api/words/custom-books';

export interface CustomBookExportOptions {
  format?: 'csv' | 'excel' | 'json';
  includeFields?: string[];
  sortBy?: 'word' | 'date' | 'status' | 'custom';
  filterStatus?: CustomBookWord['status'];
}

/** The books that the learner fills, the favourites among them. */
export const customBooksApi = {
  getCustomBooks: (request: { userId: string; languageCode: string }) =>
    apiClient.post<CustomBook[]>(`${BOOKS}/list`, request),
  getCustomBook: (bookId: string) => apiClient.get<CustomBook>(`${BOOKS}/${bookId}`),
  /** With the same `clientId` it is the same book, or word: the first answer may have been lost. */
  createCustomBook: (request: {
    clientId?: string;
    userId: string;
    name: string;
    description?: string;
    languageCode: string;
    bookType: CustomBookType;
  }) => apiClient.post<CustomBook>(BOOKS, { ...request, description: request.description || undefined }),
  updateCustomBook: (bookId: string, changes: { name?: string; description?: string }) =>
    apiClient.put<unknown>(`${BOOKS}/${bookId}`, changes),
  deleteCustomBook: (bookId: string) => apiClient.delete<unknown>(`${BOOKS}/${bookId}`),
  reorderBooks: (order: object) => apiClient.put<unknown>(`${BOOKS}/reorder`, order),
  getStats: (userId: string, languageCode: string) =>
    apiClient.post<CustomBookStats>(`${BOOKS}/stats`, { userId, languageCode }),

  getBookWords: (request: {
    bookId: string;
    page: number;
    pageSize: number;
    status?: CustomBookWord['status'] | 'all';
    keyword?: string;
    order?: string;
    seed?: string;
  }) => apiClient.post<CustomBookWordPage>(`${BOOKS}/words/list`, request),
  addWord: (word: {
    clientId?: string;
    bookId: string;
    userId: string;
    word: string;
    reading?: string;
    translation: string;
    userNote?: string;
  }) => apiClient.post<CustomBookWord>(`${BOOKS}/${word.bookId}/words`, word),
  addWords: (bookId: string, words: object[]) =>
    apiClient.post<unknown>(`${BOOKS}/${bookId}/words/batch`, { words }),
  /** Rates the word; the same action id again changes nothing. */
  updateWord: (
    bookId: string,
    wordId: string,
    changes: { rating: 0 | 1 | 2; actionId: string; handwriting?: boolean; fromMemory?: boolean },
  ) => apiClient.put<unknown>(`${BOOKS}/${bookId}/words/${wordId}`, changes),
  deleteWord: (bookId: string, wordId: string) =>
    apiClient.delete<unknown>(`${BOOKS}/${bookId}/words/${wordId}`),
  deleteWords: (bookId: string, wordIds: string[]) =>
    apiClient.post<unknown>(`${BOOKS}/${bookId}/words/batch-delete`, { wordIds }),

  collectWord: (request: { userId: string; wordId: string; bookId: string }) =>
    apiClient.post<unknown>(`${BOOKS}/collect`, request),
  collectWords: (request: object) => apiClient.post<unknown>(`${BOOKS}/collect/batch`, request),
  checkCollected: (userId: string, wordId: string) =>
    apiClient.post<CollectedStatus>(`${BOOKS}/collect/check`, { userId, wordId }),
  /** At most 200 ids a request. A server without `items` has answered for the first id only. */
  checkCollectedBatch: (userId: string, wordIds: string[], signal?: AbortSignal) =>
    apiClient.post<{ items?: Record<string, CollectedStatus> } & Partial<CollectedStatus>>(
      `${BOOKS}/collect/check`,
      { userId, wordId: wordIds[0], wordIds },
      false,
      { signal },
    ),
  uncollectWord: (_userId: string, wordId: string, bookId: string) =>
    apiClient.delete<unknown>(`${BOOKS}/collect?${new URLSearchParams({ wordId, bookId })}`),

  /** Resolves to the file itself; a refused export rejects with the server's message. */
  exportBook: (
    bookId: string,
    {
      format = 'csv',
      includeFields = ['word', 'reading', 'translation', 'partOfSpeech'],
      sortBy = 'word',
      filterStatus,
    }: CustomBookExportOptions = {},
  ) =>
    apiClient.postBlob(`${BOOKS}/${encodeURIComponent(bookId)}/export`, {
      format,
      includeFields,
      sortBy,
      filterStatus,
    }),
  importPreview: (request: object) => apiClient.post<unknown>(`${BOOKS}/import/preview`, request),
  importWords: (request: object) => apiClient.post<unknown>(`${BOOKS}/import`, request),

  searchSystemWords: (request: { keyword: string; languageCode: string; bookId: string; limit: number }) =>
    apiClient.post<SystemWordHit[]>(`${BOOKS}/search`, request),
};
