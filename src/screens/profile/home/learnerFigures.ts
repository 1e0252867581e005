/*
 * Gathers the learner's figures from several queries and turns them into short texts. The active
 * book comes first, because its id decides which learning hub is read. When the page gains focus
 * the figures are marked stale and asked for again, while refresh lets a caller wait for the
 * answers. The count of forgotten words is also handed to observeWrongBookPending.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { unwrap } from '../../../core/api/apiClient';
import { bookApi } from '../../../core/endpoints/bookApi';
import { totalStudyTime } from '../../../core/endpoints/studyTime';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { isFromThisRun } from '../../../core/queries/queryClient';
import { qk } from '../../../core/queries/queryKeys';
import { useDailyStreakCheckin, useExperienceHub, useLearningHub } from '../../../core/queries/useProgress';
import { useUserId } from '../../../core/queries/useUserId';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { useFreshOnFocus } from '../../../learning/books/useFreshOnFocus';
import { formatStudyDuration, grouped } from '../kit/formatStudyDuration';
import { observeWrongBookPending } from '../stickers/wrongBookWatch';

const UNKNOWN = '—';

/** Figures that change with lessons, games and ratings. */
const MOVED = [
  ['wb', 'stats'],
  ['study-time-total'],
  ['learning-hub'],
  ['learning-report'],
  ['learning-path'],
  ['me', 'experience'],
  ['me', 'daily-quests'],
  ['me', 'stickers'],
];

/** Asks for these figures again each time the page opens, also on the way back from a lesson. */
export function useMovedFigures(): void {
  // Query keys match by their beginning, so ['study-time-total'] also reaches the entry that goes
  // on with the user id and the language.
  const client = useQueryClient();
  useFocusEffect(
    useCallback(() => {
      // Requests that are under way are not repeated.
      for (const queryKey of MOVED) void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
    }, [client]),
  );
}

/**
 * A count of zero gives a dash too, not only an unknown one.
 */
const countOrDash = (count: number | undefined): string => (count ? grouped(count) : UNKNOWN);

/** The learner's achievements as short texts. A dash stands for an unknown figure. */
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
  const experience = useExperienceHub('overview');
  const activeBook = useActiveBook();
  const bookId = enabled ? getActiveLearningBookId(activeBook.data) : undefined;
  const hub = useLearningHub(bookId, 'overview');

  useMovedFigures();
  // The check-in itself is only sent again if it has failed.
  useFreshOnFocus(qk.streak(userId));
  useFreshOnFocus(qk.activeBook(userId, language));

  // Only rememberedWords gets a default. For the others undefined is tested further down:
  // handwrittenWords shows a dash when undefined, but 0 is passed on as a number.
  const {
    forgottenWords,
    rememberedWords = 0,
    cumulativeRememberedWords,
    handwrittenWords,
  } = stats.data ?? {};
  // Only a count whose time isFromThisRun accepts goes to the watch, and the effect runs again
  // when the count, the user or that verdict changes, not on each render.
  const isCurrent = isFromThisRun(stats.dataUpdatedAt);
  useEffect(() => {
    if (userId && isCurrent && forgottenWords !== undefined) {
      void observeWrongBookPending(userId, forgottenWords);
    }
  }, [userId, isCurrent, forgottenWords]);

  // A cumulative count wins if there is one, even when it is 0. Otherwise the largest of three
  // counts is taken, a missing one being 0: 120, none and 95 give 120.
  const { learningStats, learningOverview } = hub.data ?? {};
  const mastered =
    cumulativeRememberedWords ??
    Math.max(
      learningStats?.totalMastered ?? 0,
      learningOverview?.statusDistribution?.remembered ?? 0,
      rememberedWords,
    );
  // The larger answer wins, and one that has not come counts as 0: 6 from the check-in and 5 from
  // the hub give 6.
  const days = Math.max(streak.data?.streakDays ?? 0, experience.data?.streakInfo?.streakDays ?? 0);
  const level = experience.data?.xpInfo?.level;
  return {
    mastered: countOrDash(mastered),
    handwritten: handwrittenWords === undefined ? UNKNOWN : grouped(handwrittenWords),
    studyTime: time.data === undefined ? UNKNOWN : formatStudyDuration(time.data),
    streakDays: countOrDash(days),
    level: typeof level === 'number' ? `Lv.${level}` : UNKNOWN,
    missedWords: forgottenWords ?? 0,
    // Guests stop here, because refetch would send even disabled queries. Without a book or a
    // failed check-in, the list holds a plain value that Promise.all passes through. A refetch
    // that fails resolves with its error in the result, so it does not reject the whole.
    async refresh(): Promise<void> {
      if (!enabled) return;
      await Promise.all([
        stats.refetch(),
        experience.refetch(),
        bookId && hub.refetch(),
        // A successful check-in is not sent again.
        streak.isError && streak.refetch(),
      ]);
    },
  };
}

export type LearnerFigures = ReturnType<typeof useLearnerFigures>;
