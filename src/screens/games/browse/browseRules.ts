import type { QuickBrowseItem } from '../../../core/records/study';

export const QUICK_BROWSE_PAGE_SIZE = 50;

export const BROWSE_FILTERS = ['active', 'new', 'learning', 'mastered', 'all'] as const;
export type BrowseFilter = (typeof BROWSE_FILTERS)[number];

export interface QuickBrowsePage {
  /** The number of all matching words, on whatever page. */
  total: number;
  items: QuickBrowseItem[];
}

export const passesFilter = (status: QuickBrowseItem['status'], filter: BrowseFilter): boolean =>
  filter === 'all' || filter === status || (filter === 'active' && status !== 'mastered');

export const quickBrowsePageCount = (words: number, pageSize = QUICK_BROWSE_PAGE_SIZE): number =>
  Math.max(1, Math.ceil(words / pageSize));

export const clampQuickBrowsePage = (
  page: number,
  words: number,
  pageSize = QUICK_BROWSE_PAGE_SIZE,
): number => Math.min(Math.max(1, page), quickBrowsePageCount(words, pageSize));

/** The page after a word was marked. The word shows its new status, or is gone if it no longer matches. */
export function withMastery(
  page: QuickBrowsePage,
  wordId: string,
  mastered: boolean,
  filter: BrowseFilter,
): QuickBrowsePage {
  const status = mastered ? 'mastered' : 'learning';
  if (passesFilter(status, filter)) {
    return { ...page, items: page.items.map((item) => (item.id === wordId ? { ...item, status } : item)) };
  }
  const items = page.items.filter(({ id }) => id !== wordId);
  return { total: Math.max(0, page.total - (page.items.length - items.length)), items };
}
