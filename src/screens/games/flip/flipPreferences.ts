import { storage } from '../../../core/storage/storage';
import type { MessageKey } from '../../../i18n/messages';

export const FLIP_FILTERS = ['all', 'unmastered', 'fuzzy', 'mastered'] as const;
export type FlipFilter = (typeof FLIP_FILTERS)[number];

export const FLIP_ORDERS = ['forward', 'reverse', 'random'] as const;
export type FlipOrder = (typeof FLIP_ORDERS)[number];

/** Which cards the learner looks at, and how. */
export interface FlipPreferences {
  filter: FlipFilter;
  order: FlipOrder;
  /** Keeps a mixed order until the learner mixes again. */
  seed: string;
  /** Each card turns to its meaning by itself. */
  revealOnOpen: boolean;
}

export const newFlipSeed = (): string => Math.floor(Math.random() * Number.MAX_SAFE_INTEGER).toString(16);

export const defaultFlipPreferences = (): FlipPreferences => ({
  filter: 'all',
  order: 'forward',
  seed: newFlipSeed(),
  revealOnOpen: false,
});

const LONGEST_SEED = 32;

function parsed(text: string | null): Partial<Record<keyof FlipPreferences, unknown>> {
  try {
    return JSON.parse(text ?? '') ?? {};
  } catch {
    return {};
  }
}

/** Unreadable values count as never chosen. */
export function parseFlipPreferences(stored: string | null): FlipPreferences {
  const usual = defaultFlipPreferences();
  const { filter, order, seed, revealOnOpen } = parsed(stored);
  return {
    filter: FLIP_FILTERS.find((one) => one === filter) ?? usual.filter,
    order: FLIP_ORDERS.find((one) => one === order) ?? usual.order,
    seed: typeof seed === 'string' && seed !== '' ? seed.slice(0, LONGEST_SEED) : usual.seed,
    revealOnOpen: revealOnOpen === true,
  };
}

export const flipPrefsKey = (userId?: string): string => `norvaword.flip.prefs.${userId || 'guest'}`;

export const readFlipPreferences = (userId: string): FlipPreferences =>
  parseFlipPreferences(storage.getItem(flipPrefsKey(userId)));

export const writeFlipPreferences = (userId: string, preferences: FlipPreferences): boolean =>
  storage.setItem(flipPrefsKey(userId), JSON.stringify(preferences));

const FILTERS = {
  all: { title: 'study.quick.all', status: 'all' },
  unmastered: { title: 'study.quick.active', status: 'new' },
  fuzzy: { title: 'study.tierHard', status: 'learning' },
  mastered: { title: 'study.quick.mastered', status: 'mastered' },
} as const;

/** An unknown filter shows every word. */
const told = (filter: string) =>
  Object.hasOwn(FILTERS, filter) ? FILTERS[filter as FlipFilter] : FILTERS.all;

export const flipFilterTitleKey = (filter: string): MessageKey => told(filter).title;

export const flipOrderTitleKey = (order: FlipOrder): MessageKey => `practice.flip.order.${order}`;

/** What a book of the learner's own calls the words of a filter. */
export const customBookStatusForFilter = (filter: string) => told(filter).status;
