import { apiClient } from '../api/apiClient';

const ACHIEVEMENTS = '/api/user/achievements';

export const achievementApi = {
  getAchievements: (lang = 'zh') => apiClient.get<unknown>(`${ACHIEVEMENTS}?lang=${lang}`),
  getAchievementsByCategory: (category: string, lang = 'zh') =>
    apiClient.get<unknown>(`${ACHIEVEMENTS}/category/${category}?lang=${encodeURIComponent(lang)}`),
  getAchievementStats: () => apiClient.get<unknown>(`${ACHIEVEMENTS}/stats`),
  getLevelTitle: (level: number, lang = 'zh') =>
    apiClient.post<string>('/api/user/level-title', { level, lang }),
  getAllLevelTitles: (lang = 'zh') => apiClient.post<unknown>('/api/user/level-titles', { lang }),
};
