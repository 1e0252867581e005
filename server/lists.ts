import { searchable } from './content/searchable';
import type { Input } from './input';

const LONGEST_SEARCH = 300;

interface Page<T> {
  page: number;
  pageSize: number;
  totalPages: number;
  items: T[];
}

/** The page that a request asks for, counted from 1. */
export function pageOf<T>(all: T[], input: Input, usualSize: number): Page<T> {
  const page = input.count('page', 1, 1);
  const pageSize = input.count('pageSize', usualSize, 1, 200);
  const items = all.slice((page - 1) * pageSize, page * pageSize);
  return { page, pageSize, totalPages: Math.ceil(all.length / pageSize), items };
}

/** The piece that a request asks for by its first place and its length. */
export function pieceOf<T>(all: T[], input: Input): T[] {
  const offset = input.count('offset', 0, 0, all.length);
  return all.slice(offset, offset + input.count('limit', 50, 1, 200));
}

/**
 * The items whose texts hold what the learner typed. Without a search no text is asked for: a book may have thousands of
 * words, and a page shows fifty.
 */
export function searched<T>(
  items: T[],
  search: string | undefined,
  textsOf: (item: T) => (string | undefined)[],
): T[] {
  // Nobody looks for more, and a long text would be compared with every word.
  if (search && search.length > LONGEST_SEARCH) return [];
  const wanted = searchable(search ?? '');
  const holds = (text?: string) => !!text && searchable(text).includes(wanted);
  return wanted ? items.filter((item) => textsOf(item).some(holds)) : items;
}
