/*
 * Lists quests, in `zh` unless another language is given, and claims their rewards, with a POST
 * each time.
 */
import { apiClient } from '../api/apiClient';
import type { DailyQuest } from '../records/progress';

const QUESTS = '/api/user/quests';

export const questApi = {
  getAllQuests: (lang = 'zh') => apiClient.post<DailyQuest[]>(`${QUESTS}/list`, { lang }),
  getDailyQuests: (lang = 'zh') => apiClient.post<DailyQuest[]>(`${QUESTS}/daily`, { lang }),
  getWeeklyQuests: (lang = 'zh') => apiClient.post<DailyQuest[]>(`${QUESTS}/weekly`, { lang }),
  getQuestsByType: (type: string, lang = 'zh') =>
    apiClient.post<DailyQuest[]>(`${QUESTS}/type/${type}`, { lang }),
  // The path already names the quest, so the body is empty; the answer holds the points awarded.
  claimQuestReward: (questId: string) =>
    apiClient.post<{ xpAwarded: number }>(`${QUESTS}/${questId}/claim`, {}),
};
