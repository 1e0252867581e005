import { apiClient } from '../api/apiClient';
import type { ContentVariant, UserPreference } from '../records/account';

const PREFERENCE = '/api/user/preference';

export const userPreferenceApi = {
  getUserPreference: () => apiClient.get<UserPreference>(PREFERENCE),
  updateLearningLanguage: (learningLanguage: string) =>
    apiClient.patch<unknown>(`${PREFERENCE}/learning-language`, { learningLanguage }),
  updateContentVariant: (variant: ContentVariant) =>
    apiClient.patch<unknown>(`${PREFERENCE}/content-variant`, variant),
};
