import { randomUUID } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import { type Change, collection, save } from '../records';
import { Refusal } from '../refusal';
import type { Rating } from './memory';

/** One rating as it was sent: the learner's history, and the proof that it was already counted. */
export interface Action {
  /** The book, or the exercise, in which it was given. */
  source: string;
  language: LanguageCode;
  wordId: string;
  rating: Rating;
  /** The study day. */
  day: string;
  /** The word's first rating since it was new. */
  isNew: boolean;
  /** When it was given; older records know only the day. */
  at?: number;
  /** Older records were all written by hand and from memory, or count as such. */
  byHand?: boolean;
  fromMemory?: boolean;
}

const actionsOf = (userId: string) => collection<Action>(`actions/${userId}`);

export const allActions = (userId: string): Action[] => actionsOf(userId).values();

export const isByHand = ({ byHand = true }: Action): boolean => byHand;
export const isRecalled = (action: Action): boolean =>
  action.rating === 2 && isByHand(action) && action.fromMemory !== false;

/**
 * Carries a rating out once, however often it arrives. Its effect and its id reach the disk together, so that no crash
 * can part them. An effect of null is none, and the rating does not count.
 */
export function actOnce(
  userId: string,
  actionId: string | undefined,
  action: Action,
  effect: () => Change[] | null,
): void {
  const actions = actionsOf(userId);
  const done = actionId ? actions.get(actionId) : undefined;
  if (!done) {
    const changes = effect();
    if (changes) save(...changes, actions.put(actionId ?? randomUUID(), action));
    return;
  }
  const isSame =
    done.source === action.source && done.wordId === action.wordId && done.rating === action.rating;
  if (!isSame) throw new Refusal(409, '操作ID与原提交内容不一致');
}
