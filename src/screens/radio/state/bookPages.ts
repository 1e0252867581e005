import { unwrapData } from '../../../core/api/apiClient';
import { vocabularyApi } from '../../../core/endpoints/vocabularyApi';
import { UI_LOCALES } from '../../../core/language';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { queryClient } from '../../../core/queries/queryClient';
import { qk } from '../../../core/queries/queryKeys';
import type { RadioWord } from '../../../platform/radioMedia';
import type { RadioPageState, RadioScreenState } from './radioStore';
import { radio, setRadio } from './radioStore';
import { toRadioWord } from './toRadioWord';

export const PAGE_SIZE = 25;
const FRESH = 600_000;
const IN_ORDER = 'forward';

/** The key of the order in which a whole book is read; empty for any other tape. */
export function pageKey({ surroundings, sources, shuffled, shuffleSeed }: RadioScreenState): string {
  const { userId, book, locale } = surroundings ?? {};
  if (!sources.includes('all') || !userId || !book) return '';
  return [userId, getLearningLanguage(), locale, book.id, shuffled ? shuffleSeed : IN_ORDER].join('|');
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

type Page = Required<Pick<RadioPageState, 'total'>> & { words: RadioWord[] };

/** The last part of the key names the order, so a page can be asked for that is not on the tape of now. */
function askForPage(key: string, page: number): Promise<Page> {
  const { userId = '', book, locale } = radio().surroundings ?? {};
  const order = key.slice(key.lastIndexOf('|') + 1);
  return queryClient.fetchQuery({
    queryKey: qk.radioBookPage(key, page),
    async queryFn() {
      const { total, words } = unwrapData(
        await vocabularyApi.browseWordBook(userId, book?.id ?? '', page * PAGE_SIZE, PAGE_SIZE, {
          ...(order === IN_ORDER ? { order } : { order: 'random', seed: order }),
          includeFullWords: false,
        }),
      );
      return { total, words: (words ?? []).map((word) => toRadioWord(word, 'all', locale)) };
    },
    staleTime: FRESH,
  });
}

function insertPage(key: string, page: number, { total, words }: Page): void {
  const { allPages } = radio();
  if (allPages.key !== key || allPages.pages[page] === words) return;
  const failed = allPages.failed?.filter((one) => one !== page);
  setRadio({ allPages: { key, total, pages: { ...allPages.pages, [page]: words }, failed } });
}

/** The same page as it was kept for another interface language. */
function pageInOtherLanguage(key: string, page: number): Page | undefined {
  const { locale } = radio().surroundings ?? {};
  const keys = UI_LOCALES.map((other) => key.replace(`|${locale}|`, `|${other}|`));
  return keys.map((other) => queryClient.getQueryData<Page>(qk.radioBookPage(other, page))).find(Boolean);
}

const underWay = new Map<string, Promise<void>>();

async function fetchPage(key: string, page: number): Promise<void> {
  try {
    insertPage(key, page, await askForPage(key, page));
  } catch {
    const { allPages } = radio();
    if (allPages.key !== key || allPages.pages[page]) return;
    const known = pageInOtherLanguage(key, page);
    if (known) return insertPage(key, page, known);
    setRadio({ allPages: { ...allPages, failed: [...new Set([...(allPages.failed ?? []), page])] } });
  }
}

/** The device keeps a book only in its own order, in which the next start plays it. */
export async function fetchBookInOrder(): Promise<void> {
  const key = pageKey({ ...radio(), shuffled: false });
  const { total = 0 } = radio().allPages;
  if (key) for (let page = 0; page * PAGE_SIZE < total; page++) await askForPage(key, page);
}

/**
 * Fetches a page of the whole book, unless it is there or does not exist. One that the device has kept is there at once:
 * without a connection no newer one comes, and on a bad line that takes long. Never rejects.
 */
export function loadBookPage(page: number): Promise<void> {
  const { key, pages, total = Number.POSITIVE_INFINITY } = radio().allPages;
  if (!key || page < 0 || page * PAGE_SIZE >= total || pages[page]) return Promise.resolve();
  const name = `${key} ${page}`;
  const fetching = underWay.get(name) ?? fetchPage(key, page).finally(() => underWay.delete(name));
  underWay.set(name, fetching);
  const kept = queryClient.getQueryData<Page>(qk.radioBookPage(key, page));
  if (!kept) return fetching;
  insertPage(key, page, kept);
  return Promise.resolve();
}

/** Fetches what the rows from one to another need. */
export function loadBookRows(first: number, last: number): void {
  const from = Math.floor(Math.max(0, first) / PAGE_SIZE);
  for (let page = from; page <= Math.floor(last / PAGE_SIZE); page++) void loadBookPage(page);
}
