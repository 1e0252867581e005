import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { unwrap } from '../../core/api/apiClient';
import { bookOverviewApi } from '../../core/endpoints/bookOverviewApi';
import { vocabularyApi } from '../../core/endpoints/vocabularyApi';
import type { LanguageCode } from '../../core/language';
import { useLearner } from '../../core/learner';
import { useLearningLanguage } from '../../core/learningLanguage';
import { qk } from '../../core/queries/queryKeys';
import { useUserId } from '../../core/queries/useUserId';
import type { BookOverview, VocabularyCourse, WordBook } from '../../core/records/book';
import { starterCatalogForLanguage, starterGuestActiveBook, starterGuestBook } from '../../guest/starterBook';
import { runAfterInteractions } from '../../platform/afterInteractions';
import { listIn } from '../plan/planWords';

const RECENT = 30_000;

/** The books of a guest, which need no server. */
export function guestOverview(languageCode: LanguageCode): BookOverview {
  const hasBook = !!starterCatalogForLanguage(languageCode);
  return {
    books: hasBook ? [{ ...starterGuestBook(), keywords: [] }] : [],
    activeBook: hasBook ? starterGuestActiveBook() : null,
    dailyNewWords: null,
    errors: {},
  };
}

const toWordBook = ({ course, cover, ...book }: VocabularyCourse): WordBook => ({
  ...book,
  name: course,
  bookCover: cover,
});

/** The public catalogue with the guest's own book in its place, in front where the catalogue lacks it. */
async function readGuestOverview(languageCode: LanguageCode): Promise<BookOverview> {
  const local = guestOverview(languageCode);
  const courses = unwrap(await vocabularyApi.getPublicCatalog(languageCode));
  const known = new Map(local.books.map((book) => [book.id, book]));
  const listed = courses.map((course) => ({ ...toWordBook(course), ...known.get(course.id) }));
  const missing = local.books.filter(({ id }) => !listed.some((book) => book.id === id));
  return { ...local, books: [...missing, ...listed] };
}

/** A reply without a list of books and without a reason is a failure, not an empty shelf. */
async function readOverview(languageCode: LanguageCode): Promise<BookOverview> {
  const reply: Partial<BookOverview> | null = unwrap(await bookOverviewApi.get(languageCode));
  const errors = reply?.errors ?? {};
  const books = errors.catalog ? (reply?.books ?? []) : listIn(reply?.books);
  return { activeBook: null, dailyNewWords: null, ...reply, books, errors };
}

export const bookOverviewOptions = (
  userId: string,
  languageCode: LanguageCode,
  isGuest: boolean,
  enabled: boolean,
) =>
  queryOptions({
    queryKey: qk.bookOverview(isGuest ? 'guest' : userId, languageCode),
    queryFn: async () => (isGuest ? readGuestOverview(languageCode) : readOverview(languageCode)),
    enabled: enabled && (isGuest || userId !== ''),
    staleTime: 0,
    retry: 1,
  });

function useReader() {
  const userId = useUserId();
  const isGuest = useLearner(({ status }) => status === 'guest');
  return { userId, isGuest, languageCode: useLearningLanguage() };
}

/** The word books of the learning language with the learner's progress in each. */
export function useBookOverview(enabled = true) {
  const { userId, languageCode, isGuest } = useReader();
  const query = useQuery(bookOverviewOptions(userId, languageCode, isGuest, enabled));
  return { ...query, data: query.data ?? (isGuest ? guestOverview(languageCode) : undefined) };
}

/** Asks ahead, so that the books are there when somebody opens them. */
export function usePrefetchBookOverview(): void {
  const { userId, languageCode, isGuest } = useReader();
  const client = useQueryClient();
  useEffect(() => {
    if (!isGuest && userId === '') return;
    return runAfterInteractions(() => {
      const overview = bookOverviewOptions(userId, languageCode, isGuest, true);
      void client.prefetchQuery({ ...overview, staleTime: RECENT });
    });
  }, [client, userId, languageCode, isGuest]);
}
