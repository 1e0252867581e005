import { useQueries, useQuery } from '@tanstack/react-query';
import { unwrapData } from '../../../core/api/apiClient';
import { bookApi } from '../../../core/endpoints/bookApi';
import { useUserId } from '../../../core/queries/useUserId';
import { categoryOf, WRONG_PRESETS, type WrongFilter } from './wrongPresets';

const matching = async (userId: string, languageCode: string, filter: WrongFilter, pageSize: number) =>
  unwrapData(
    await bookApi.getUnifiedBookList({
      userId,
      languageCode,
      category: categoryOf(filter.mastery),
      lastRating: filter.lastRating,
      dueOnly: filter.dueOnly,
      page: 1,
      pageSize,
    }),
  );

const FIRST_WORDS = 5;

/** How many wrong answers a filter lets through, with the first of them. */
export function useWrongMatches(languageCode: string, filter: WrongFilter) {
  const userId = useUserId();
  const { mastery, lastRating, dueOnly } = filter;
  const query = useQuery({
    queryKey: ['wrong-practice-preview', userId, languageCode, mastery, lastRating, dueOnly],
    queryFn: () => matching(userId, languageCode, filter, FIRST_WORDS),
    enabled: userId !== '',
  });
  const isSettled = !query.isFetching && !query.isError;
  return {
    isCounting: query.isFetching,
    hasFailed: !query.isFetching && query.isError,
    count: isSettled ? (query.data?.total ?? 0) : undefined,
    words: (isSettled && query.data?.records) || [],
    retry: () => void query.refetch(),
  };
}

/** The number of words behind each preset, as far as it is known. */
export function usePresetCounts(languageCode: string): (number | undefined)[] {
  const userId = useUserId();
  return useQueries({
    queries: WRONG_PRESETS.map(({ id, filter }) => ({
      queryKey: ['wrong-practice-preset', userId, languageCode, id],
      queryFn: () => matching(userId, languageCode, filter, 1),
      enabled: userId !== '',
    })),
    combine: (counts) => counts.map(({ data }) => data && (data.total ?? 0)),
  });
}
