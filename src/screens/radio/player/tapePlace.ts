import type { RadioScreenState } from '../state/radioStore';

/** Counted from 1; 0 on an empty tape. */
export const walkmanPosition = ({ queue, index }: RadioScreenState): number =>
  Math.min(index + 1, queue.length);

/** The share of the tape that has been played. It also grows with the repeats of a word. */
export function walkmanProgress(state: RadioScreenState): number {
  const { queue, currentRepeat, repeats } = state;
  if (queue.length === 0) return 0;
  const within = (currentRepeat - 1) / Math.max(1, repeats);
  return Math.min(1, (walkmanPosition(state) - 1 + within) / queue.length);
}

export const currentWord = ({ queue, index }: RadioScreenState) =>
  queue[Math.min(index, Math.max(0, queue.length - 1))];

/** Why there is nothing to play. */
export type EmptyTape = 'loading' | 'failed' | 'known' | 'none';

export function whyEmpty({
  surroundings,
  sources,
  allPages,
  lists,
  storedGroups,
}: RadioScreenState): EmptyTape {
  const state = surroundings?.listsState ?? 'loading';
  const isBook = sources.includes('all') && !!surroundings?.userId;
  if (isBook && surroundings?.book) {
    if (allPages.failed?.length) return 'failed';
    return allPages.total === undefined ? 'loading' : 'none';
  }
  if (state !== 'ready') return state;
  const source = sources[0] === 'all' ? 'today' : (sources[0] ?? 'today');
  return (lists[source] ?? storedGroups?.groups[source])?.length ? 'known' : 'none';
}

/** Whether any of the word lists could not be read. */
export const hasFailedLists = ({ surroundings, allPages }: RadioScreenState): boolean =>
  surroundings?.listsState === 'failed' || (allPages.failed ?? []).length > 0;

export const SOURCE_LABELS = {
  today: 'radio.today',
  yesterday: 'radio.yesterday',
  wrong: 'radio.wrong',
  all: 'radio.allWords',
} as const;
