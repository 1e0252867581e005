import { apiClient } from '../api/apiClient';

const STARTER = '/api/words/korean-starter';

/** @public So far, finished lessons of the Korean course are sent by `core/outbox/finishedKoreanLessons.ts`. */
export const koreanStarterApi = {
  getProgress: () => apiClient.get<unknown>(`${STARTER}/progress`),
  complete: (itemKey: string) => apiClient.post<unknown>(`${STARTER}/complete`, { itemKey }),
  uncomplete: (itemKey: string) => apiClient.post<unknown>(`${STARTER}/uncomplete`, { itemKey }),
};
