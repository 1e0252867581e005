import { useState } from 'react';
import type { DictionarySearch } from './useDictionarySearch';

const STEP = 20;

type Pages = DictionarySearch['pages']['words'];

/** Whether a page is missing. Without the first one, only the few hits of the general search are shown. */
export const lacksPage = (pages: Pages, shown: number, total: number): boolean =>
  pages.isFetchNextPageError || (pages.isLoadingError && shown < total);

/** Shows twenty more results of the academy at a time: first loaded ones, then more from the server. */
export function useAcademyPage({ text, academy, counts, pages: { academy: pages } }: DictionarySearch) {
  const [grown, setGrown] = useState({ text, count: STEP });
  const count = grown.text === text ? grown.count : STEP;
  const hasFailed = lacksPage(pages, academy.length, counts.academy);

  async function showMore(): Promise<void> {
    let failed = false;
    if (pages.hasNextPage || hasFailed) failed = (await pages.fetchNextPage()).isFetchNextPageError;
    // Has no effect if the text has changed meanwhile.
    setGrown({ text, count: failed ? Math.max(count, academy.length) : count + STEP });
  }
  return {
    rows: academy.slice(0, count),
    hasMore: academy.length > count || pages.hasNextPage || hasFailed,
    hasFailed,
    isFetching: pages.isFetchingNextPage,
    showMore: () => void showMore(),
  };
}
