import { readJson } from '../core/storage/storedJson';
import { starterGuestProgress } from './starterProgress';
import type { StarterGuestProgressEntry } from './starterSchedule';

/** The words that an account has taken: no other one gets them. */
export const TAKEN = 'guest-words-taken';

/**
 * That words are to come along: with whoever is signing in, or if the learner says so. Or the account to which they are
 * on their way, which looks empty until they are there.
 */
export const NOTE = 'guest-words-to-bring';
export const SIGN_IN = 'sign-in';
export const QUESTION = 'question';

export function takenWords(): string[] {
  const stored = readJson(TAKEN);
  return Array.isArray(stored) ? stored : [];
}

/** What the guest knows and no account has taken yet. */
export function freeWords(): [wordId: string, StarterGuestProgressEntry][] {
  const taken = new Set(takenWords());
  return Object.entries(starterGuestProgress()).filter(([wordId]) => !taken.has(wordId));
}
