import { queryOptions } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { customBooksApi } from '../../core/endpoints/customBooksApi';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { ASKED_ON_RETURN } from '../../core/queries/queryClient';
import type { CollectedStatus, CustomBook } from '../../core/records/customBook';
import { chromeT } from '../../i18n/uiLocale';

/** The books that the learner fills. */
export const customBooksQuery = (userId: string, languageCode: string) =>
  queryOptions({
    queryKey: ['custom-books', userId, languageCode],
    queryFn: async () => unwrap(await customBooksApi.getCustomBooks({ userId, languageCode })) ?? [],
    enabled: userId !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
    ...ASKED_ON_RETURN,
  });

/** Favourites are an ordinary custom book: the first one of this kind. */
export const findFavorites = (books: CustomBook[] | undefined): CustomBook | undefined =>
  books?.find(({ bookType }) => bookType === 'favorite');

/** The book is made when the learner saves a first word. */
export async function createFavorites(userId: string, languageCode: string): Promise<CustomBook> {
  const name = chromeT('study.favoritesName');
  const description = chromeT('study.favoritesDesc');
  const created = unwrap(
    await customBooksApi.createCustomBook({
      userId,
      name,
      description,
      languageCode,
      bookType: 'favorite',
    }),
  );
  if (!created) throw new Error(chromeT('study.createFavoritesFailed'));
  return created;
}

export const withBook = (books: CustomBook[] | undefined, book: CustomBook): CustomBook[] =>
  books?.some(({ id }) => id === book.id) ? books : [...(books ?? []), book];

/** The books of a word after it was added to one of them, or removed. */
export function withWordIn(
  status: CollectedStatus | undefined,
  bookId: string,
  collected: boolean,
): CollectedStatus {
  const others = (status?.books ?? []).filter((id) => id !== bookId);
  const books = collected ? [...others, bookId] : others;
  return { ...status, books, collected: books.length > 0 };
}
