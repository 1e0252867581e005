import { storage } from './storage';

/** What a guest has written today, counted in editions without a built-in book. */
export const GUEST_HANDWRITING_KEYS = { used: 'guest-hw-used', day: 'guest-hw-day', words: 'guest-hw-words' };

export function clearGuestHandwritingProgress(): void {
  for (const key of Object.values(GUEST_HANDWRITING_KEYS)) storage.removeItem(key);
}
