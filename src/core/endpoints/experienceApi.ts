/*
 * Adds and reads points without ever naming a user in the request; the leaderboard is limited to
 * 20 unless the caller says otherwise.
 */
import { apiClient } from '../api/apiClient';

/** The experience points of the signed-in learner. */
export const experienceApi = {
  addXP: (amount: number, source: string) => apiClient.post<unknown>('/api/user/xp', { amount, source }),
  getUserXP: () => apiClient.get<{ totalXp: number }>('/api/user/xp'),
  getLeaderboard: (limit = 20) => apiClient.post<unknown>('/api/user/xp/leaderboard', { limit }),
};
