import { useQuery } from '@tanstack/react-query';
import { unwrap } from '../../../core/api/apiClient';
import { bookApi } from '../../../core/endpoints/bookApi';
import { totalStudyTime } from '../../../core/endpoints/studyTime';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { qk } from '../../../core/queries/queryKeys';
import { useDailyStreakCheckin } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';

const UNKNOWN = '—';

const grouped = (count: number): string => Math.round(count).toLocaleString('en-US');

/** 59s, 59m, 1.5h, 12h */
export function studyTimeText(seconds: number): string {
  if (seconds < 60) return `${Math.floor(seconds)}s`;
  if (seconds < 3600) return `${Math.floor(seconds / 60)}m`;
  const hours = seconds / 3600;
  return hours < 10 ? `${hours.toFixed(1)}h` : `${Math.floor(hours)}h`;
}

/** What the learner has achieved, as short texts; a dash stands for what is not known. */
export function useLearnerFigures() {
  const userId = useUserId();
  const language = getLearningLanguage();
  const enabled = userId !== '';
  const stats = useQuery({
    queryKey: qk.bookStats(userId, language),
    queryFn: async () => unwrap(await bookApi.getUnifiedBookStats(userId, language)),
    enabled,
  });
  const time = useQuery({
    queryKey: ['study-time-total', userId, language],
    queryFn: () => totalStudyTime(language),
    enabled,
  });
  const streak = useDailyStreakCheckin();

  const {
    cumulativeRememberedWords,
    rememberedWords,
    handwrittenWords,
    forgottenWords = 0,
  } = stats.data ?? {};
  const mastered = cumulativeRememberedWords ?? rememberedWords;
  const days = streak.data?.streakDays;
  return {
    mastered: mastered ? grouped(mastered) : UNKNOWN,
    handwritten: handwrittenWords === undefined ? UNKNOWN : grouped(handwrittenWords),
    studyTime: time.data === undefined ? UNKNOWN : studyTimeText(time.data),
    streakDays: days ? grouped(days) : UNKNOWN,
    missedWords: forgottenWords,
    async refresh(): Promise<void> {
      if (!enabled) return;
      await Promise.all([stats.refetch(), time.refetch(), streak.isError && streak.refetch()]);
    },
  };
}

export type LearnerFigures = ReturnType<typeof useLearnerFigures>;
