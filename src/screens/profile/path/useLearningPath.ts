import { useQuery } from '@tanstack/react-query';
import { learningPathApi } from '../../../core/endpoints/learningPathApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { answerOf } from '../../../core/queries/answerOf';
import { cacheTime, staleTime } from '../../../core/queries/freshness';
import { useLearningHub, useStreak } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';
import type { LearningHub } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useExplicitActiveBook } from '../../../learning/books/useActiveBook';
import { useFreshOnFocus } from '../../../learning/books/useFreshOnFocus';
import { pathStages } from './pathStages';

function useGrowth() {
  const userId = useUserId();
  const language = getLearningLanguage();
  return useQuery({
    queryKey: ['learning-path', 'growth', userId, language],
    async queryFn() {
      const [path, progress] = await Promise.all([
        answerOf(learningPathApi.getLearningPath(language)),
        answerOf(learningPathApi.getUserPathProgress(language)),
      ]);
      return { path, progress };
    },
    enabled: userId !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}

/** The learner's progress, from the book alone. */
interface PathBookSummary {
  totalWords: number;
  masteredCount: number;
  learningCount: number;
  /** Both of them together. */
  learnedCount: number;
  progressPercent: number;
}

function bookSummary(hub: LearningHub | undefined, wordCount: number): PathBookSummary {
  const { totalWords: known = 0, classifications = [] } = hub?.wordClassification ?? {};
  const counts = new Map(classifications.map(({ category, count }) => [category, count]));
  const masteredCount = counts.get('mastered') ?? 0;
  const learningCount = counts.get('learning') ?? 0;
  const totalWords = known || wordCount;
  return {
    totalWords,
    masteredCount,
    learningCount,
    learnedCount: masteredCount + learningCount,
    progressPercent: totalWords > 0 ? Math.round((masteredCount / totalWords) * 100) : 0,
  };
}

/** Shown to guests, so that they see what the page is for. */
const PREVIEW: PathBookSummary = {
  totalWords: 600,
  masteredCount: 318,
  learningCount: 138,
  learnedCount: 456,
  progressPercent: 38,
};
const PREVIEW_DAYS = 68;

const firstAbove = (...counts: (number | undefined)[]): number =>
  counts.find((count) => count && count > 0) ?? 0;

export function useLearningPath() {
  const { t } = useUiLocale();
  const isGuest = useUserId() === '';
  const growth = useGrowth();
  const active = useExplicitActiveBook();
  const bookId = getActiveLearningBookId(active.data);
  const hub = useLearningHub(bookId, 'overview');
  const { data: streak } = useStreak(active.isSuccess && (!bookId || hub.isError));
  // Asked for again on return: the page leads to study and stays mounted meanwhile.
  useFreshOnFocus(['learning-path']);
  useFreshOnFocus(['learning-hub']);

  const { path, progress } = growth.data ?? {};
  const { bookInfo } = active.data ?? {};
  const summary = isGuest ? PREVIEW : bookSummary(hub.data, bookInfo?.wordCount ?? 0);
  const percent = progress?.progress ?? progress?.totalProgress ?? summary.progressPercent;
  const overall = Math.min(100, Math.max(0, Math.round(percent)));
  const days = hub.data?.streakInfo ?? streak;

  const isKnown = growth.data !== undefined;
  return {
    status: !isGuest && !isKnown ? statusOf(growth, active, bookId !== undefined) : ('ready' as const),
    error: growth.error ?? active.error,
    isRefreshing: growth.isRefetching,
    async refresh(): Promise<void> {
      if (!isGuest) await Promise.all([growth.refetch(), active.refetch()]);
    },
    title: path?.name || (isGuest ? t('profile.previewCourse') : bookInfo?.name) || t('profile.customRoute'),
    estimatedDays: path?.estimatedDays ?? 0,
    overall,
    learned: firstAbove(progress?.wordsLearned, summary.learnedCount),
    mastered: firstAbove(progress?.wordsMastered, summary.masteredCount),
    activeDays: isGuest
      ? PREVIEW_DAYS
      : progress?.totalActiveDays || (days?.totalLoginDays ?? days?.streakDays ?? 0),
    stages: pathStages(overall, progress),
  };
}

interface Read {
  isLoading: boolean;
  isError: boolean;
}

function statusOf(growth: Read, active: Read, hasBook: boolean): 'loading' | 'failed' | 'ready' | 'noBook' {
  if (growth.isLoading || (active.isLoading && !hasBook)) return 'loading';
  if (growth.isError || active.isError) return 'failed';
  return hasBook ? 'ready' : 'noBook';
}
