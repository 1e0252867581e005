// No page uses this yet: finished lessons of the Korean course are sent by `core/outbox/finishedKoreanLessons.ts`.

import { apiClient } from '../api/apiClient';

const STARTER = '/api/words/korean-starter';

export const koreanStarterApi = {
  getProgress: () => apiClient.get<unknown>(`${STARTER}/progress`),
  complete: (itemKey: string) => apiClient.post<unknown>(`${STARTER}/complete`, { itemKey }),
  uncomplete: (itemKey: string) => apiClient.post<unknown>(`${STARTER}/uncomplete`, { itemKey }),
};
