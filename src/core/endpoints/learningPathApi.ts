/*
 * Reads learning path data with GETs under one prefix; the plan, onboarding and statistics
 * requests carry no language.
 */
import { apiClient } from '../api/apiClient';
import type { LearningPathDefinition, LearningPathProgress } from '../records/progress';
import { queryString } from './queryString';

const read = <Answer = unknown>(path: string) => apiClient.get<Answer>(`/api/learning-path/${path}`);

export const learningPathApi = {
  // The language is a path segment here, so it is encoded to keep a slash from splitting it.
  getLearningPath: (language: string) => read<LearningPathDefinition>(encodeURIComponent(language)),
  getUserPathProgress: (language: string) =>
    read<LearningPathProgress>(`progress${queryString({ language })}`),
  getDailyPlan: () => read('daily-plan'),
  getOnboardingProgress: () => read('onboarding'),
  getPathStats: () => read('stats'),
};
