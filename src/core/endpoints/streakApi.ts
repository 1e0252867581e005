import { apiClient } from '../api/apiClient';
import type { Streak } from '../records/progress';

export const streakApi = {
  getStreak: () => apiClient.get<Streak>('/api/user/streak'),
  /** The day's check-in. */
  recordLogin: () => apiClient.post<Streak>('/api/user/streak/record'),
};
