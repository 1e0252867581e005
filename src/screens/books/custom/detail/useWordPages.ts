import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { bookWordsQuery, type WordPage } from '../customBooks';

const FIRST: WordPage = { page: 1, status: 'all', keyword: '' };

/** The words of a book, page by page through the learner's filters. */
export function useWordPages(bookId: string) {
  const [view, setView] = useState(FIRST);
  const query = useQuery({ ...bookWordsQuery(bookId, view), placeholderData: keepPreviousData });
  const { data, isPlaceholderData } = query;

  // Deleting a word may have removed the last page.
  const pages = Math.max(1, data?.pagination?.totalPages ?? 1);
  if (data && !isPlaceholderData && view.page > pages) setView({ ...view, page: pages });

  return {
    query,
    view,
    /** Missing while the page is loading. */
    words: isPlaceholderData || data === undefined ? undefined : (data?.items ?? []),
    /** Until then the count of the last page, so that the learner can go on turning. */
    pages,
    setPage: (page: number) => setView({ ...view, page }),
    setStatus: (status: WordPage['status']) => setView({ ...view, status, page: 1 }),
    setKeyword: useCallback(
      (keyword: string) => setView((now) => (now.keyword === keyword ? now : { ...now, keyword, page: 1 })),
      [],
    ),
  };
}

export type WordPages = ReturnType<typeof useWordPages>;
