import { apiClient } from '../api/apiClient';

const read = (path: string) => apiClient.get<unknown>(`/api/learning-path/${path}`);

export const learningPathApi = {
  getLearningPath: (language: string) => read(language),
  getUserPathProgress: () => read('progress'),
  getDailyPlan: () => read('daily-plan'),
  getOnboardingProgress: () => read('onboarding'),
  getPathStats: () => read('stats'),
};
