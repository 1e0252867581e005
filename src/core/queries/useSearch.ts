import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';
import { onAppActiveChange } from '../../platform/appState';
import { searchApi } from '../endpoints/searchApi';
import { useLearningLanguage } from '../learningLanguage';
import type { SearchType, UnifiedSearchResult } from '../records/search';
import { answerOf } from './answerOf';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';
import { useSearchVariant } from './useSearchVariant';

const SEARCHED = { staleTime: staleTime.medium, gcTime: cacheTime.long };

export function useWordSearch(text: string) {
  const q = text.trim();
  const language = useLearningLanguage();
  const { variant, script, dialect } = useSearchVariant();
  return useQuery({
    queryKey: qk.search(language, q, script, dialect),
    queryFn: ({ signal }) => answerOf(searchApi.searchWords({ q, language, ...variant }, { signal })),
    enabled: q !== '',
    ...SEARCHED,
  });
}

export function useUnifiedSearch(text: string, types?: SearchType[], limit = 8) {
  const q = text.trim();
  const language = useLearningLanguage();
  const { variant, script, dialect } = useSearchVariant();
  const typesKey = types?.length ? [...types].sort().join(',') : 'all';
  return useQuery({
    queryKey: [...qk.unifiedSearch(language, q, typesKey), limit, script, dialect],
    queryFn: async ({ signal }) =>
      (await answerOf(searchApi.searchUnified({ q, language, types, limit, ...variant }, { signal }))) ?? {},
    enabled: q !== '',
    ...SEARCHED,
  });
}

const SCOPE_PAGE = 20;
const LISTS = {
  word: 'words',
  example: 'examples',
  grammar: 'grammar',
  exam: 'exams',
  book: 'books',
} as const satisfies Record<SearchType, keyof UnifiedSearchResult>;

export function useDictionaryScopePages(text: string, types: SearchType[], enabled: boolean) {
  const q = text.trim();
  const language = useLearningLanguage();
  const { variant, script, dialect } = useSearchVariant();
  return useInfiniteQuery({
    queryKey: [...qk.unifiedSearch(language, q, [...types].sort().join(',')), 'pages', script, dialect],
    queryFn: async ({ signal, pageParam: page }) =>
      (await answerOf(
        searchApi.searchUnified({ q, language, types, limit: SCOPE_PAGE, page, ...variant }, { signal }),
      )) ?? {},
    initialPageParam: 1,
    // A full list of any type may go on.
    getNextPageParam: (last, pages) =>
      types.some((type) => last[LISTS[type]]?.length === SCOPE_PAGE) ? pages.length + 1 : undefined,
    enabled: enabled && q !== '',
    ...SEARCHED,
  });
}

export function useDictionaryTrending(limit = 10) {
  const language = useLearningLanguage();
  const { script, dialect } = useSearchVariant();
  return useQuery({
    queryKey: qk.searchTrending(language, limit, script, dialect),
    queryFn: ({ signal }) => answerOf(searchApi.trending({ language, limit }, { signal })),
    ...SEARCHED,
  });
}

/** The pick changes at midnight in China, wherever the learner is. */
const pickDay = () => new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, 10);

function watchPickDay(onChange: () => void): () => void {
  const timer = setInterval(onChange, 30_000);
  const forgetApp = onAppActiveChange(onChange);
  return () => {
    clearInterval(timer);
    forgetApp();
  };
}

export function useDailyPick() {
  const language = useLearningLanguage();
  const { variant, script, dialect } = useSearchVariant();
  const day = useSyncExternalStore(watchPickDay, pickDay);
  return useQuery({
    queryKey: [...qk.searchDailyPick(language, script, dialect), day],
    queryFn: ({ signal }) => answerOf(searchApi.dailyPick({ language, ...variant }, { signal })),
    staleTime: staleTime.long,
    gcTime: cacheTime.long,
  });
}

/** Tells the server which word a search led to. A failure does not matter. */
export function useRecordSearchHit() {
  const language = useLearningLanguage();
  return useCallback(
    (text: string, wordId?: string) => {
      const term = text.trim();
      if (term) searchApi.recordHit({ term, language, wordId }).catch(() => {});
    },
    [language],
  );
}
