import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { customBooksApi } from '../../core/endpoints/customBooksApi';
import { useLearningLanguage } from '../../core/learningLanguage';
import { staleTime } from '../../core/queries/freshness';
import { markStale } from '../../core/queries/markStale';
import { useUserId } from '../../core/queries/useUserId';
import type { FavoriteStatus } from '../../core/records/customBook';
import { chromeT } from '../../i18n/uiLocale';
import { toast } from '../../ui/toasts';
import {
  createFavorites,
  customBooksQuery,
  FAVORITE_CHANGE,
  findFavorites,
  withBook,
  withWordIn,
} from './favoritesBook';

export interface WordFavoriteState {
  /** A guest has no favourites, so no button is shown. */
  available: boolean;
  isFavorite: boolean;
  pending: boolean;
  toggle(): void;
}

/** Whether a word stands among the learner's favourites, and how to change it. */
export function useWordFavorite(wordId: string): WordFavoriteState {
  const queries = useQueryClient();
  const userId = useUserId();
  const language = useLearningLanguage();
  const available = userId !== '' && wordId !== '';
  const list = customBooksQuery(userId, language);
  const statusKey = ['word-favorite', userId, language, wordId];

  const books = useQuery(list);
  const status = useQuery({
    queryKey: statusKey,
    queryFn: async () => unwrap(await customBooksApi.checkCollected(userId, wordId)),
    enabled: available,
    staleTime: staleTime.short,
  });
  const favorites = findFavorites(books.data);
  const isFavorite = favorites !== undefined && (status.data?.books ?? []).includes(favorites.id);

  const change = useMutation({
    mutationKey: FAVORITE_CHANGE,
    async mutationFn(_: undefined, { client }: { client: QueryClient }) {
      if (!available) throw new Error(chromeT('study.noFavoriteWord'));
      // Before the list has answered nobody knows whether there is a book already.
      const known = findFavorites(await client.ensureQueryData(list));
      const book = known ?? (await createFavorites(userId, language));
      if (isFavorite) unwrap(await customBooksApi.uncollectWord(userId, wordId, book.id));
      else unwrap(await customBooksApi.collectWord({ userId, wordId, bookId: book.id }));
      return { book, collected: !isFavorite };
    },
    onSuccess({ book, collected }, _nothing, _before, { client }) {
      client.setQueryData(list.queryKey, (all) => withBook(all, book));
      client.setQueryData<FavoriteStatus>(statusKey, (old) => withWordIn(old, book.id, collected));
      markStale(client, ['word-favorites', userId, language]);
      toast.success(chromeT(collected ? 'study.favorited' : 'study.unfavorited'));
    },
    onError: (error) => toast.error(error.message || chromeT('study.favoriteFailed')),
  });

  function toggle(): void {
    if (queries.isMutating({ mutationKey: FAVORITE_CHANGE }) === 0) change.mutate(undefined);
  }
  return { available, isFavorite, pending: change.isPending, toggle };
}
