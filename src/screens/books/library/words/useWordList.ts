import { useMemo } from 'react';
import type { LibraryWordFilter } from '../../../../core/records/library';
import { useLibraryWords } from '../useLibrary';

const NO_COUNTS = { learned: 0 };

/** The pages of a filter as one list; a word that moved from one page to the next stands in it once. */
export function useWordList(filter: LibraryWordFilter) {
  const query = useLibraryWords(filter);
  const { data } = query;
  const words = useMemo(() => {
    const all = (data?.pages ?? []).flatMap(({ records }) => records);
    return [...new Map(all.toReversed().map((word) => [word.id, word])).values()].toReversed();
  }, [data]);
  const first = data?.pages[0];
  return { query, words, counts: first?.counts ?? NO_COUNTS, total: first?.total ?? 0 };
}
