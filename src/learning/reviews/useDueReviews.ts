import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { unwrap, unwrapData } from '../../core/api/apiClient';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { bookApi } from '../../core/endpoints/bookApi';
import { vocabularyApi } from '../../core/endpoints/vocabularyApi';
import { useLearningLanguage } from '../../core/learningLanguage';
import { ownText } from '../../core/ownText';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { qk } from '../../core/queries/queryKeys';
import { useUserId } from '../../core/queries/useUserId';
import type { MixedRecord } from '../../core/records/study';
import { mergeReviewBatches, selectLearnedReviewBookIds } from './reviewBatches';

const BOOK_DATA = { staleTime: staleTime.medium, gcTime: cacheTime.content };

interface MixedRequest {
  bookId?: string;
  dailyNewLimit?: number;
  dailyReviewLimit?: number;
  wordOrder?: string;
  enabled?: boolean;
}

/** @public So far, reviews are among the day’s words, which `screens/study/controller/useStudySource.ts` reads. */
export function useLearningMixed({
  bookId = '',
  dailyNewLimit,
  dailyReviewLimit,
  wordOrder,
  enabled = true,
}: MixedRequest) {
  const userId = useUserId();
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: [
      ...qk.mixedWords(userId, bookId, dailyNewLimit ?? 0, wordOrder ?? 'asc', dailyReviewLimit),
      locale,
    ],
    queryFn: async () =>
      unwrap(
        await vocabularyApi.getLearningMixed({ userId, bookId, dailyNewLimit, dailyReviewLimit, wordOrder }),
      ),
    enabled: userId !== '' && bookId !== '' && enabled,
    ...BOOK_DATA,
  });
}

const reviewsOf = (records: MixedRecord[] = []) =>
  records.filter(({ learningType }) => learningType === 'review');

/** @public */
export function useDueReviewWords(bookId?: string, enabled = true) {
  const query = useLearningMixed({
    bookId,
    dailyNewLimit: 0,
    dailyReviewLimit: 999,
    wordOrder: 'asc',
    enabled,
  });
  const records = query.data?.records;
  return { ...query, reviewRecords: useMemo(() => reviewsOf(records), [records]) };
}

/** A large book may be too much for one request; then fewer words are better than none. */
async function loadDueReviewBook(userId: string, bookId: string): Promise<MixedRecord[]> {
  let failure: unknown;
  for (const dailyReviewLimit of [500, 20, 10]) {
    try {
      const request = { userId, bookId, dailyNewLimit: 0, dailyReviewLimit, wordOrder: 'asc' };
      return reviewsOf(unwrapData(await vocabularyApi.getLearningMixed(request)).records);
    } catch (error) {
      failure = error;
    }
  }
  if (failure instanceof Error) throw failure;
  throw new Error(
    ownText(`词书 ${bookId} 的到期复习加载失败`, `Couldn’t load the reviews of book ${bookId}`),
  );
}

async function loadDueReviews(userId: string, language: string, preferredBookId?: string) {
  const books = unwrap(await bookApi.getUserBooks(userId, language)) ?? [];
  const attemptedBookIds = selectLearnedReviewBookIds(books, language, preferredBookId);
  const loads = await Promise.allSettled(attemptedBookIds.map((bookId) => loadDueReviewBook(userId, bookId)));
  const batches = loads.flatMap((load, i) =>
    load.status === 'fulfilled' && load.value.length > 0
      ? [{ bookId: attemptedBookIds[i] ?? '', words: load.value }]
      : [],
  );
  return {
    ...mergeReviewBatches(batches),
    attemptedBookIds,
    failedBookCount: loads.filter(({ status }) => status === 'rejected').length,
  };
}

/** The due words of every book that was begun. @public */
export function useSystemDueReviewWords(preferredBookId?: string, enabled = true) {
  const userId = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: ['mixed', 'system-due', userId, language, preferredBookId ?? ''],
    queryFn: () => loadDueReviews(userId, language, preferredBookId),
    enabled: userId !== '' && enabled,
    ...BOOK_DATA,
  });
}
