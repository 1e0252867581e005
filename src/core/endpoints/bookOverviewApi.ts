import { apiClient } from '../api/apiClient';
import type { BookOverview } from '../records/book';

export const bookOverviewApi = {
  get: (languageCode: string) => apiClient.post<BookOverview>('/api/book/overview', { languageCode }),
};
