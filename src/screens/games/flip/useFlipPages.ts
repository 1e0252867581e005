import { hashKey, useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { unwrap } from '../../../core/api/apiClient';
import { customBooksApi } from '../../../core/endpoints/customBooksApi';
import { vocabularyApi } from '../../../core/endpoints/vocabularyApi';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { FlipCards } from './flipCards';
import { customBookStatusForFilter, type FlipPreferences } from './flipPreferences';
import { bookFlipWord, type FlipWord, ownFlipWord } from './flipWord';

const PAGE_SIZE = 50;

export interface FlipBook {
  userId: string;
  bookId: string | undefined;
  bookType: string | undefined;
}

interface FlipPage {
  total: number;
  words: FlipWord[];
}

interface Place {
  /** The number of loaded words. */
  offset: number;
  /** For own books, whose pages may hold fewer words than asked for. */
  page: number;
}

async function readPage(book: FlipBook, choice: FlipPreferences, { offset, page }: Place): Promise<FlipPage> {
  const { userId, bookId = '', bookType } = book;
  const { filter, order, seed } = choice;
  if (bookType === 'custom') {
    const status = customBookStatusForFilter(filter);
    const own = unwrap(
      await customBooksApi.getBookWords({ bookId, page, pageSize: PAGE_SIZE, status, order, seed }),
    );
    return { total: own?.pagination?.total ?? 0, words: (own?.items ?? []).map(ownFlipWord) };
  }
  const found = unwrap(
    await vocabularyApi.browseWordBook(userId, bookId, offset, PAGE_SIZE, { filter, order, seed }),
  );
  return { total: found?.total ?? 0, words: (found?.fullWords ?? []).map(bookFlipWord) };
}

/** Lists each word once, even if it moved to another page between two requests. */
function joined(pages: readonly FlipPage[] = []): FlipWord[] {
  const byId = new Map<string, FlipWord>();
  for (const word of pages.flatMap(({ words }) => words)) {
    if (!byId.has(word.wordId)) byId.set(word.wordId, word);
  }
  return [...byId.values()];
}

/** The cards of a learner's book, page by page in the order that the server keeps for them. */
export function useFlipPages(book: FlipBook, choice: FlipPreferences): FlipCards {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  const { userId, bookId, bookType } = book;
  const { filter, order, seed } = choice;
  const queryKey = [
    'word-book-browse',
    userId,
    locale,
    language,
    bookId,
    bookType,
    filter,
    order,
    // The seed matters only for a mixed order.
    order === 'random' ? seed : '',
  ];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => readPage(book, choice, pageParam),
    initialPageParam: { offset: 0, page: 1 },
    getNextPageParam(last, pages) {
      const offset = pages.reduce((count, { words }) => count + words.length, 0);
      return last.words.length > 0 && offset < last.total ? { offset, page: pages.length + 1 } : undefined;
    },
    enabled: userId !== '' && !!bookId,
    // Cards must not change under the finger when the connection comes back.
    refetchOnReconnect: ({ state }) => state.data === undefined,
  });
  const { data, hasNextPage, isFetchingNextPage } = query;
  const words = useMemo(() => joined(data?.pages), [data]);

  return {
    list: hashKey(queryKey),
    words,
    total: hasNextPage ? (data?.pages[0]?.total ?? 0) : words.length,
    // Outdated cards are read again before the first one shows.
    isLoading: query.isLoading || query.isRefetching,
    error: query.error,
    retry: () => void query.refetch(),
    async loadMore() {
      const reply = await query.fetchNextPage();
      if (reply.isFetchNextPageError) throw reply.error;
      return joined(reply.data?.pages);
    },
    isLoadingMore: isFetchingNextPage,
  };
}
