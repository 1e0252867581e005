import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { unwrap } from '../../../core/api/apiClient';
import { customBooksApi } from '../../../core/endpoints/customBooksApi';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { staleTime } from '../../../core/queries/freshness';
import type { FavoriteStatus } from '../../../core/records/customBook';
import { chromeT } from '../../../i18n/uiLocale';
import { fetchFavoriteStatuses } from '../../../learning/favorites/favoriteStatuses';
import {
  createFavorites,
  customBooksQuery,
  FAVORITE_CHANGE,
  findFavorites,
  withBook,
  withWordIn,
} from '../../../learning/favorites/favoritesBook';
import { toast } from '../../../ui/toasts';

type Statuses = Record<string, FavoriteStatus>;

/** The star of the learn stage: whether the word stands in the learner's favourites, and how to change it. */
export function useStudyFavorite(userId: string, wordId: string | undefined, sourceIds: string[]) {
  const queries = useQueryClient();
  const language = useLearningLanguage();
  const keys = {
    batches: ['word-favorites', userId, language],
    batch: ['word-favorites', userId, language, sourceIds.join(',')],
    word: ['word-favorite', userId, language, wordId],
  };
  const list = customBooksQuery(userId, language);
  const books = useQuery(list);
  const batch = useQuery({
    queryKey: keys.batch,
    queryFn: ({ signal }) => fetchFavoriteStatuses(userId, sourceIds, signal),
    enabled: userId !== '' && sourceIds.length > 0,
    staleTime: staleTime.short,
  });
  const known = wordId ? batch.data?.[wordId] : undefined;
  const single = useQuery({
    queryKey: keys.word,
    queryFn: async () => unwrap(await customBooksApi.checkCollected(userId, wordId ?? '')),
    // Words beyond the source's list, such as those of a next batch, are asked for one by one.
    enabled: userId !== '' && !!wordId && !known && !batch.isLoading,
    staleTime: staleTime.short,
  });
  const status = known ?? single.data;
  const favorites = findFavorites(books.data);
  const isFavorite = favorites !== undefined && (status?.books ?? []).includes(favorites.id);

  const change = useMutation({
    mutationKey: FAVORITE_CHANGE,
    async mutationFn(_: undefined, { client }: { client: QueryClient }) {
      if (!userId || !wordId) throw new Error(chromeT('study.noFavoriteWord'));
      await client.cancelQueries({ queryKey: keys.batches });
      const book = favorites ?? (await createFavorites(userId, language));
      if (isFavorite) unwrap(await customBooksApi.uncollectWord(userId, wordId, book.id));
      else unwrap(await customBooksApi.collectWord({ userId, wordId, bookId: book.id }));
      return { book, wordId, collected: !isFavorite };
    },
    onSuccess({ book, wordId: changed, collected }, _nothing, _before, { client }) {
      const next = withWordIn(status, book.id, collected);
      client.setQueryData(list.queryKey, (all) => withBook(all, book));
      client.setQueryData<FavoriteStatus>(keys.word, next);
      client.setQueryData<Statuses>(keys.batch, (all) => all && { ...all, [changed]: next });
      toast.success(chromeT(collected ? 'study.favorited' : 'study.unfavorited'));
    },
    onError: (error) => toast.error(error.message || chromeT('study.favoriteFailed')),
  });

  const isReading = batch.isLoading || single.isLoading;
  return {
    isFavorite,
    disabled: !wordId || !userId || change.isPending || isReading || books.data === undefined,
    toggle() {
      if (queries.isMutating({ mutationKey: FAVORITE_CHANGE }) === 0) change.mutate(undefined);
    },
  };
}
