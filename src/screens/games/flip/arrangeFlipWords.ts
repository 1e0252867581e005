import type { StarterGuestProgressEntry } from '../../../guest/starterSchedule';
import type { FlipFilter, FlipOrder } from './flipPreferences';

type FlipMastery = Exclude<FlipFilter, 'all'>;
type Entry = Pick<StarterGuestProgressEntry, 'manuallyMastered' | 'rating'>;

export function flipMasteryForProgress(entry: Entry | undefined): FlipMastery {
  if (entry?.manuallyMastered || (entry && entry.rating >= 2)) return 'mastered';
  return entry?.rating === 1 ? 'fuzzy' : 'unmastered';
}

/** FNV-1a. */
function hash(text: string): number {
  let value = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return value >>> 0;
}

/** Mulberry32: the same numbers from 0 to 1 for the same start. */
function numbersFrom(start: number): () => number {
  let state = start;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

function mixed<T>(items: T[], seed: string): T[] {
  const next = numbersFrom(hash(seed));
  const result = [...items];
  for (let i = result.length - 1; i > 0; i--) {
    const j = Math.floor(next() * (i + 1));
    [result[i], result[j]] = [result[j] as T, result[i] as T];
  }
  return result;
}

/** Arranges a guest's cards. For learners the server does it, which knows all that they have learned. */
export function arrangeFlipWords<Word extends { wordId: string }>(
  words: readonly Word[],
  filter: FlipFilter,
  order: FlipOrder,
  seed: string,
  progress: ReadonlyMap<string, Entry>,
): Word[] {
  const kept = words.filter(
    ({ wordId }) => filter === 'all' || flipMasteryForProgress(progress.get(wordId)) === filter,
  );
  if (order === 'random') return mixed(kept, seed);
  return order === 'reverse' ? kept.reverse() : kept;
}
