import { getLocalDateString } from '../../core/time/dates';

function hash(seed: string): number {
  let value = 0;
  for (let i = 0; i < seed.length; i++) value = (31 * value + seed.charCodeAt(i)) | 0;
  return value;
}

/**
 * At most `count` of the items, as if by chance, and the same ones for the same seed.
 * @public So far, pages mix by `core/shuffle.ts`.
 */
export function selectRandomItems<T>(items: T[] | null | undefined, count: number, seed: string): T[] {
  if (!items || items.length <= count) return items ?? [];
  const shuffled = [...items];
  let state = hash(seed);
  for (let i = shuffled.length - 1; i > 0; i--) {
    state = (state * 1103515245 + 12345) & 0x7fffffff;
    const j = state % (i + 1);
    [shuffled[i], shuffled[j]] = [shuffled[j] as T, shuffled[i] as T];
  }
  return shuffled.slice(0, count);
}

/** One choice a day. @public */
export const sessionSeed = (): string => getLocalDateString();
