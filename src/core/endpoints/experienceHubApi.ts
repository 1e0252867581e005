/*
 * Fetches several kinds of progress with one POST; no flag is optional, so a caller must decide on
 * each part.
 */
import { apiClient } from '../api/apiClient';
import type { ExperienceHub } from '../records/progress';

interface ExperienceHubRequest {
  userId: string;
  includeXp: boolean;
  includeStreak: boolean;
  includeLeaderboard: boolean;
  includeAchievements: boolean;
  includeStats: boolean;
}

export const experienceHubApi = {
  getExperienceHub: (request: ExperienceHubRequest) =>
    apiClient.post<ExperienceHub>('/api/me/experience-hub', request),
};
