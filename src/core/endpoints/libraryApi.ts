import { apiClient } from '../api/apiClient';
import type {
  LibraryBookDetail,
  LibraryOverview,
  LibraryWordAction,
  LibraryWordFilter,
  LibraryWordsPage,
} from '../records/library';
import { queryString } from './queryString';

const LIBRARY = '/api/book/library';

/** Every learned word with the state of its memory. */
export const libraryApi = {
  getOverview: (languageCode: string) =>
    apiClient.get<LibraryOverview>(`${LIBRARY}/overview${queryString({ languageCode })}`),
  getBookDetail: (bookId: string) =>
    apiClient.get<LibraryBookDetail>(`${LIBRARY}/detail${queryString({ bookId })}`),
  /** The language only where no book is given. */
  getWords: ({
    bookId,
    languageCode,
    state,
    search,
    sort,
    page,
    pageSize,
  }: LibraryWordFilter & { languageCode?: string; page: number; pageSize: number }) =>
    apiClient.get<LibraryWordsPage>(
      `${LIBRARY}/words${queryString({
        bookId,
        languageCode: bookId ? undefined : languageCode,
        state,
        search,
        sort,
        page,
        pageSize,
      })}`,
    ),
  /** Without a book the action applies to the words wherever they stand. */
  applyWordAction: (bookId: string | undefined, wordIds: string[], action: LibraryWordAction) =>
    apiClient.post<unknown>(`${LIBRARY}/words/action`, { bookId, wordIds, action }),
  resetBook: (bookId: string) => apiClient.post<unknown>(`${LIBRARY}/reset`, { bookId }),
};
