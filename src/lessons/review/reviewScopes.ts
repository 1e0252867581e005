import type { StarterReviewState } from '../../core/endpoints/starterReviewApi';

export type ReviewScope = 'starter' | 'grammar';

/** An item belongs to the scope that has its key's prefix; items without one are never shown. */
export const SCOPE_PREFIXES: Record<ReviewScope, string[]> = {
  starter: ['letter:', 'vocab:', 'grammar:'],
  grammar: ['gpoint:'],
};

export const itemsInScope = (
  state: StarterReviewState | undefined,
  scope: ReviewScope,
): StarterReviewState['items'] =>
  state?.items.filter(({ itemKey }) => SCOPE_PREFIXES[scope].some((prefix) => itemKey.startsWith(prefix))) ??
  [];

export const dueItemsInScope = (
  state: StarterReviewState | undefined,
  scope: ReviewScope,
): StarterReviewState['items'] => itemsInScope(state, scope).filter(({ dueNow }) => dueNow);
