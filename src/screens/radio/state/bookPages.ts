import { unwrapData } from '../../../core/api/apiClient';
import { vocabularyApi } from '../../../core/endpoints/vocabularyApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { queryClient } from '../../../core/queries/queryClient';
import type { RadioWord } from '../../../platform/radioMedia';
import type { RadioPageState, RadioScreenState } from './radioStore';
import { radio, setRadio } from './radioStore';
import { toRadioWord } from './toRadioWord';

export const PAGE_SIZE = 25;
const FRESH = 600_000;

/** The key of the order in which a whole book is read; empty for any other tape. */
export function pageKey({ surroundings, sources, shuffled, shuffleSeed }: RadioScreenState): string {
  const { userId, book, locale } = surroundings ?? {};
  if (!sources.includes('all') || !userId || !book) return '';
  return [userId, getLearningLanguage(), locale, book.id, shuffled ? shuffleSeed : 'forward'].join('|');
}

/** Every word of the book has its row, whether its page is there or not. */
export const wordsOfBook = ({ pages, total = 0 }: RadioPageState): RadioWord[] =>
  Array.from(
    { length: total },
    (_, i) =>
      pages[Math.floor(i / PAGE_SIZE)]?.[i % PAGE_SIZE] ?? {
        id: `slot:${i}`,
        term: '',
        reading: '',
        meaning: '',
        source: 'all',
        pending: true,
      },
  );

const underWay = new Map<string, Promise<void>>();

async function fetchPage(key: string, page: number): Promise<void> {
  const { surroundings, shuffled, shuffleSeed } = radio();
  const { userId = '', book } = surroundings ?? {};
  try {
    const answer = await queryClient.fetchQuery({
      queryKey: ['radio-book-page', key, page],
      queryFn: async () =>
        unwrapData(
          await vocabularyApi.browseWordBook(userId, book?.id ?? '', page * PAGE_SIZE, PAGE_SIZE, {
            ...(shuffled ? { order: 'random', seed: String(shuffleSeed) } : { order: 'forward' }),
            includeFullWords: false,
          }),
        ),
      staleTime: FRESH,
    });
    const { allPages } = radio();
    if (allPages.key !== key) return;
    const pages = {
      ...allPages.pages,
      [page]: (answer.words ?? []).map((word) => toRadioWord(word, 'all', surroundings?.locale)),
    };
    const failed = allPages.failed?.filter((one) => one !== page);
    setRadio({ allPages: { key, total: answer.total, pages, failed } });
  } catch {
    const { allPages } = radio();
    if (allPages.key !== key) return;
    setRadio({ allPages: { ...allPages, failed: [...new Set([...(allPages.failed ?? []), page])] } });
  }
}

/** Fetches a page of the whole book, unless it is there or does not exist. Never rejects. */
export function loadBookPage(page: number): Promise<void> {
  const { key, pages, total = Number.POSITIVE_INFINITY } = radio().allPages;
  if (!key || page < 0 || page * PAGE_SIZE >= total || pages[page]) return Promise.resolve();
  const name = `${key} ${page}`;
  const fetching = underWay.get(name) ?? fetchPage(key, page).finally(() => underWay.delete(name));
  underWay.set(name, fetching);
  return fetching;
}

/** Fetches what the rows from one to another need. */
export function loadBookRows(first: number, last: number): void {
  const from = Math.floor(Math.max(0, first) / PAGE_SIZE);
  for (let page = from; page <= Math.floor(last / PAGE_SIZE); page++) void loadBookPage(page);
}
