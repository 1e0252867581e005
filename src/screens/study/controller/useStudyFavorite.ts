import { type QueryClient, useMutation, useQuery } from '@tanstack/react-query';
import { unwrap } from '../../../core/api/apiClient';
import { customBooksApi } from '../../../core/endpoints/customBooksApi';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { cacheTime, staleTime } from '../../../core/queries/freshness';
import type { CustomBook, FavoriteStatus } from '../../../core/records/customBook';
import { chromeT } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';
import { fetchFavoriteStatuses } from './favoriteStatuses';

type Statuses = Record<string, FavoriteStatus>;

/** The books of a word once one of them has taken it in or given it away. */
const withBook = (status: FavoriteStatus | undefined, bookId: string, collected: boolean): FavoriteStatus => {
  const others = (status?.books ?? []).filter((id) => id !== bookId);
  return { ...status, books: collected ? [...others, bookId] : others };
};

/** The star of the learn stage: whether the word stands in the learner's favourites, and how to change it. */
export function useStudyFavorite(userId: string, wordId: string | undefined, sourceIds: string[]) {
  const language = useLearningLanguage();
  const keys = {
    books: ['custom-books', userId, language],
    batches: ['word-favorites', userId, language],
    batch: ['word-favorites', userId, language, sourceIds.join(',')],
    word: ['word-favorite', userId, language, wordId],
  };
  const books = useQuery({
    queryKey: keys.books,
    queryFn: async () =>
      unwrap(await customBooksApi.getCustomBooks({ userId, languageCode: language })) ?? [],
    enabled: userId !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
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
  const favorites = books.data?.find(({ bookType }) => bookType === 'favorite');
  const isFavorite = favorites !== undefined && (status?.books ?? []).includes(favorites.id);

  async function createFavorites(): Promise<CustomBook> {
    const created = unwrap(
      await customBooksApi.createCustomBook({
        userId,
        name: chromeT('study.favoritesName'),
        description: chromeT('study.favoritesDesc'),
        languageCode: language,
        bookType: 'favorite',
      }),
    );
    if (!created) throw new Error(chromeT('study.createFavoritesFailed'));
    return created;
  }

  const change = useMutation({
    async mutationFn(_: undefined, { client }: { client: QueryClient }) {
      if (!userId || !wordId) throw new Error(chromeT('study.noFavoriteWord'));
      await client.cancelQueries({ queryKey: keys.batches });
      const book = favorites ?? (await createFavorites());
      if (isFavorite) unwrap(await customBooksApi.uncollectWord(userId, wordId, book.id));
      else unwrap(await customBooksApi.collectWord({ userId, wordId, bookId: book.id }));
      return { book, wordId, collected: !isFavorite };
    },
    onSuccess({ book, wordId: changed, collected }, _nothing, _before, { client }) {
      const next = withBook(status, book.id, collected);
      client.setQueryData<CustomBook[]>(keys.books, (all = []) =>
        all.some(({ id }) => id === book.id) ? all : [...all, book],
      );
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
    toggle: () => change.mutate(undefined),
  };
}
