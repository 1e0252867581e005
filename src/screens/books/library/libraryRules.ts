import type { LibraryCounts, LibraryState } from '../../../core/records/library';

/** In the order of every legend, list and bar. */
export const LIBRARY_STATES = [
  'mastered',
  'permanent',
  'fuzzy',
  'forgotten',
  'ignored',
] as const satisfies LibraryState[];

export const stateCount = (counts: LibraryCounts, state: LibraryState): number => counts[state] ?? 0;

/** A whole percentage; nothing of nothing is 0. */
export const percentOf = (part: number, whole: number): number =>
  whole > 0 ? Math.round((part / whole) * 100) : 0;

export const fmtNumber = (n: number): string => String(Math.round(n)).replace(/\B(?=(\d{3})+$)/g, ',');
