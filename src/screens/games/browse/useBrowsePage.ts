import { hashKey, useQuery } from '@tanstack/react-query';
import { unwrapData } from '../../../core/api/apiClient';
import { bookApi } from '../../../core/endpoints/bookApi';
import { vocabularyApi } from '../../../core/endpoints/vocabularyApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { staleTime } from '../../../core/queries/freshness';
import type { BookListRecord } from '../../../core/records/practice';
import type { QuickBrowseItem, WordPracticeSource } from '../../../core/records/study';
import { useUiLocale } from '../../../i18n/uiLocale';
import { loadGuestBook } from '../frame/guestBook';
import { type BrowseFilter, QUICK_BROWSE_PAGE_SIZE, type QuickBrowsePage } from './browseRules';
import { guestBrowsePage } from './guestBrowse';
import type { BrowseSource } from './useBrowseSource';

export interface BrowseQuestion {
  query: string;
  filter: BrowseFilter;
  page: number;
}

const CATEGORIES = { pending: 'forget', mastered: 'remember', all: 'all' } as const;

const toItem = (record: BookListRecord): QuickBrowseItem => ({
  id: record.id,
  systemWordId: record.id,
  courseId: record.courseId,
  word: record.word,
  reading: record.furigana || record.pronunciation || record.romaji,
  translation: record.translation,
  status: record.mastered ? 'mastered' : 'learning',
});

async function missedWords(
  userId: string,
  scope: WordPracticeSource,
  page: number,
): Promise<QuickBrowsePage> {
  const found = unwrapData(
    await bookApi.getUnifiedBookList({
      userId,
      languageCode: getLearningLanguage(),
      category: CATEGORIES[scope.mastery],
      lastRating: scope.lastRating,
      dueOnly: scope.dueOnly,
      sortBy: 'error_count',
      order: 'desc',
      page,
      pageSize: QUICK_BROWSE_PAGE_SIZE,
    }),
  );
  return { total: found?.total ?? 0, items: (found?.records ?? []).map(toItem) };
}

/** One page of words, with the key under which it is kept. */
export function useBrowsePage(source: BrowseSource, question: BrowseQuestion) {
  const { locale } = useUiLocale();
  const { isGuest, userId, bookId, bookType, isMissedWords, practice } = source;
  const { query, filter, page } = question;
  const scope = practice.data;
  const words = [
    'quick-browse',
    userId,
    locale,
    getLearningLanguage(),
    bookId,
    bookType,
    isMissedWords,
    scope?.updatedAt,
    query,
    filter,
  ];
  const queryKey = [...words, page];

  async function read(): Promise<QuickBrowsePage> {
    if (isGuest) {
      await loadGuestBook();
      return guestBrowsePage(query, filter, page);
    }
    if (isMissedWords && scope) return missedWords(userId, scope, page);
    const offset = (page - 1) * QUICK_BROWSE_PAGE_SIZE;
    const limit = QUICK_BROWSE_PAGE_SIZE;
    return unwrapData(
      await vocabularyApi.quickBrowse({
        bookId,
        bookType,
        catalogPreview: false,
        query,
        filter,
        offset,
        limit,
      }),
    );
  }

  const answer = useQuery({
    queryKey,
    queryFn: read,
    enabled: isGuest || (userId !== '' && !source.isWaiting && (isMissedWords || !!bookId)),
    // Always read again, because what a guest has learned since is known only on this device.
    staleTime: isGuest ? 0 : staleTime.short,
    // While loading, only other pages of the same words may be shown in place of the wanted ones.
    placeholderData: (previous, asked) =>
      asked && hashKey(asked.queryKey.slice(0, -1)) === hashKey(words) ? previous : undefined,
  });
  return { answer, queryKey };
}
