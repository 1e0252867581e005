import { apiClient } from '../api/apiClient';
import type { WordsSettings } from '../records/study';

export const wordsSettingsApi = {
  getSettings: (userId: string) => apiClient.post<WordsSettings>('/api/words/settings/get', { userId }),
  /** Only the members that change. */
  updateSettings: (settings: WordsSettings & { userId: string }) =>
    apiClient.put<unknown>('/api/words/settings', settings),
};
