import { useEffect, useEffectEvent, useState } from 'react';
import type { WordBook } from '../../../core/records/book';
import { isKoreanStarterBook } from '../../../guest/starterBook';
import { useBookOverview } from '../../../learning/books/bookOverview';

/** The built-in book of the edition first; the others keep their order. */
const inOrder = (books: WordBook[]): WordBook[] => {
  const isFirst = ({ id }: WordBook) => isKoreanStarterBook(id);
  return [...books.filter(isFirst), ...books.filter((book) => !isFirst(book))];
};

export interface BookChoice {
  state: 'loading' | 'failed' | 'empty' | 'listed';
  books: WordBook[];
  chosen?: string;
  choose: (bookId: string) => void;
  retry: () => void;
}

/** The word books to choose from. The first one is chosen as soon as they are there. */
export function useBookChoice(
  selectedBookId: string | undefined,
  onSelectBook: (bookId: string) => void,
): BookChoice {
  const overview = useBookOverview(true);
  const [chosen, setChosen] = useState(selectedBookId);
  const books = inOrder(overview.data?.books ?? []);
  const hasFailed = overview.isError || Boolean(overview.data?.errors.catalog);
  const unlisted = hasFailed ? 'failed' : 'empty';
  // Loaded books can be chosen, even if a later request fails.
  const listed = books.length > 0 ? 'listed' : unlisted;
  const state = overview.isLoading ? 'loading' : listed;

  const choose = useEffectEvent((bookId: string) => {
    setChosen(bookId);
    onSelectBook(bookId);
  });
  const first = state === 'listed' && !chosen ? books[0]?.id : undefined;
  useEffect(() => {
    if (first) choose(first);
  }, [first]);

  return {
    state,
    books,
    chosen,
    choose(bookId) {
      setChosen(bookId);
      onSelectBook(bookId);
    },
    retry: () => void overview.refetch(),
  };
}
