import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { transformApi } from '../endpoints/transformApi';
import { cacheTime, staleTime } from './freshness';

const CATALOGUE = { staleTime: staleTime.static, gcTime: cacheTime.static };
const PAGE_SIZE = 50;

async function readPage(language: string, category: number, word: string, page: number) {
  const { success, data, message } = await transformApi.listTransform(
    category,
    word,
    page,
    PAGE_SIZE,
    language,
  );
  if (!success) throw new Error(message);
  return { list: data?.list ?? [], total: data?.total ?? 0, page };
}

/** One page of the Japanese conjugation list. @public */
export function useTransform(category: number, text: string, page: number) {
  const word = text.trim();
  return useQuery({
    queryKey: ['transform', category, word, page],
    queryFn: () => readPage('ja', category, word, page),
    ...CATALOGUE,
  });
}

export function useTransformInfinite(language: string, category: number, text: string) {
  const word = text.trim();
  return useInfiniteQuery({
    queryKey: ['transform-infinite', language, category, word],
    queryFn: ({ pageParam }) => readPage(language, category, word, pageParam),
    initialPageParam: 1,
    getNextPageParam(last, pages) {
      const loaded = pages.reduce((count, { list }) => count + list.length, 0);
      return last.list.length > 0 && loaded < last.total ? last.page + 1 : undefined;
    },
    ...CATALOGUE,
  });
}
