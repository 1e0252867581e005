import { useMutation, useQuery } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { activeBookApi } from '../../core/endpoints/activeBookApi';
import { useLearner } from '../../core/learner';
import { useLearningLanguage } from '../../core/learningLanguage';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { markStale } from '../../core/queries/markStale';
import { ASKED_ON_RETURN } from '../../core/queries/queryClient';
import { qk } from '../../core/queries/queryKeys';
import { useUserId } from '../../core/queries/useUserId';
import type { ActiveBook } from '../../core/records/book';
import { isKoreanGuestBook, isKoreanStarterBook, starterGuestActiveBook } from '../../guest/starterBook';
import { fetchActiveBookWithFallback, getActiveLearningBookId } from './activeBook';

const ACTIVE_BOOK = { staleTime: staleTime.short, gcTime: cacheTime.content };

const useIsGuest = () => useLearner(({ status }) => status === 'guest');

/** The book being studied; a guest studies the built-in one, where the edition has one. */
export function useActiveBook() {
  const user = useUserId();
  const language = useLearningLanguage();
  const studiesStarterBook = useIsGuest() && isKoreanGuestBook();
  return useQuery({
    queryKey: qk.activeBook(user, language),
    queryFn: async () =>
      studiesStarterBook ? starterGuestActiveBook() : fetchActiveBookWithFallback(user, language),
    // Available at once, so that nothing is drawn twice.
    initialData: studiesStarterBook ? starterGuestActiveBook : undefined,
    enabled: user !== '' || studiesStarterBook,
    ...ACTIVE_BOOK,
    ...ASKED_ON_RETURN,
  });
}

/**
 * The book that the learner has chosen, without a substitute. “No book” is always asked for again, because one may have
 * been chosen on another device since.
 */
export function useExplicitActiveBook() {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.activeBook(user, language), 'explicit'],
    async queryFn({ client }) {
      const book = unwrap(await activeBookApi.getActiveBook(user, language));
      // The start asks this first. A study page that knows no book yet then need not wait for the same answer.
      if (book?.bookId)
        client.setQueryData<ActiveBook | null>(qk.activeBook(user, language), (known) =>
          known === undefined ? book : undefined,
        );
      return book;
    },
    enabled: user !== '',
    ...ACTIVE_BOOK,
    staleTime: ({ state }) => (getActiveLearningBookId(state.data) ? ACTIVE_BOOK.staleTime : 0),
  });
}

export function useSetActiveBook() {
  const userId = useUserId();
  const languageCode = useLearningLanguage();
  const guest = useIsGuest();
  return useMutation({
    async mutationFn(bookId: string) {
      if (guest && isKoreanStarterBook(bookId)) return starterGuestActiveBook();
      return unwrap(await activeBookApi.setActiveBook({ userId, bookId, bookType: 'system', languageCode }));
    },
    // Also after a failure: the book may be changed, and only the answer was lost.
    onSettled: (_reply, _error, _bookId, _before, { client }) =>
      markStale(
        client,
        ['me', 'active-book', userId],
        ['me', 'book-overview', userId],
        ['learning-plan'],
        ['mixed', 'words'],
        // Games that play the words of the active book.
        ['eliminate', 'words', userId],
        ['origami', 'words', userId],
        ['word-practice-source', userId],
        // The library's pages show which book is studied, and go on with it.
        ['library'],
      ),
  });
}
