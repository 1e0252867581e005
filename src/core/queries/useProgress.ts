import { useQuery } from '@tanstack/react-query';
import { unwrap } from '../api/apiClient';
import { achievementApi } from '../endpoints/achievementApi';
import { questApi } from '../endpoints/questApi';
import { streakApi } from '../endpoints/streakApi';
import { studyWeekDates } from '../time/studyClock';
import { useStudyDay } from '../time/useStudyDay';
import {
  type DashboardMode,
  dailyStreakOptions,
  experienceHubOptions,
  learningHubOptions,
} from './dashboardOptions';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';
import { useUserId } from './useUserId';

/** Checks the learner in for today, also when midnight passes while the screen is shown. */
export const useDailyStreakCheckin = () => useQuery(dailyStreakOptions(useUserId(), useStudyDay()));

export function useStreak(enabled = true) {
  const user = useUserId();
  return useQuery({
    queryKey: qk.streak(user),
    queryFn: async () => unwrap(await streakApi.getStreak()),
    enabled: user !== '' && enabled,
    staleTime: staleTime.medium,
    gcTime: cacheTime.content,
  });
}

/** The key holds the day, so that offline yesterday's quests do not show as done today. */
export function useDailyQuests() {
  const user = useUserId();
  const studyDay = useStudyDay();
  return useQuery({
    queryKey: [...qk.dailyQuests(user), studyDay],
    queryFn: async () => unwrap(await questApi.getDailyQuests()) ?? [],
    enabled: user !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}

/** The key holds the week's Monday, for the same reason. */
export function useWeeklyQuests(enabled = true) {
  const user = useUserId();
  const [monday] = studyWeekDates(useStudyDay());
  return useQuery({
    queryKey: [...qk.dailyQuests(user), 'weekly', monday],
    queryFn: async () => unwrap(await questApi.getWeeklyQuests()) ?? [],
    enabled: user !== '' && enabled,
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}

export const useExperienceHub = (mode: DashboardMode = 'full') =>
  useQuery(experienceHubOptions(useUserId(), mode));

export const useLearningHub = (bookId?: string, mode: DashboardMode = 'full') =>
  useQuery(learningHubOptions(useUserId(), bookId ?? '', mode));

/** @public */
export function useLevelTitle(level = 0) {
  return useQuery({
    queryKey: qk.levelTitle(level),
    queryFn: async () => unwrap(await achievementApi.getLevelTitle(level)),
    enabled: level !== 0,
    staleTime: staleTime.static,
    gcTime: cacheTime.static,
  });
}
