import { queryOptions } from '@tanstack/react-query';
import { unwrap } from '../api/apiClient';
import { experienceHubApi } from '../endpoints/experienceHubApi';
import { learningHubApi } from '../endpoints/learningHubApi';
import { streakApi } from '../endpoints/streakApi';
import { answerOf } from './answerOf';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';

/** "overview" leaves out what only the detailed pages show. */
export type DashboardMode = 'full' | 'overview';

/** The day's check-in. Its key holds the day and nothing makes it stale, so that it is posted once a day. */
export const dailyStreakOptions = (userId: string, day: string) =>
  queryOptions({
    queryKey: [...qk.streak(userId), 'checkin', day],
    queryFn: async () => unwrap(await streakApi.recordLogin()),
    enabled: userId !== '',
    // Without an answer it is asked again, for example when the connection is back.
    staleTime: ({ state }) => (state.data === undefined ? 0 : 'static'),
    gcTime: cacheTime.content,
  });

export const experienceHubOptions = (userId: string, mode: DashboardMode = 'full') => {
  const full = mode === 'full';
  return queryOptions({
    queryKey: [...qk.experience(userId), mode],
    queryFn: async () => ({
      ...(await answerOf(
        experienceHubApi.getExperienceHub({
          userId,
          includeXp: true,
          includeStreak: true,
          includeLeaderboard: full,
          includeAchievements: full,
          includeStats: full,
        }),
      )),
    }),
    enabled: userId !== '',
    staleTime: staleTime.medium,
    gcTime: cacheTime.content,
  });
};

export const learningHubOptions = (userId: string, bookId: string, mode: DashboardMode = 'full') => {
  const full = mode === 'full';
  return queryOptions({
    queryKey: [...qk.learningHub(userId, bookId), mode],
    queryFn: async () => ({
      ...(await answerOf(
        learningHubApi.getLearningHub({
          userId,
          bookId,
          includeSchedule: full,
          includeClassification: full,
          includeHistory: full,
          includeRetention: full,
          includeWeakWords: full,
          includeRecentWords: full,
          includeBookAnalysis: full,
        }),
      )),
    }),
    enabled: userId !== '' && bookId !== '',
    staleTime: staleTime.medium,
    gcTime: cacheTime.content,
  });
};
