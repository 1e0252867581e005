import { useState } from 'react';
import { type FlipPreferences, readFlipPreferences, writeFlipPreferences } from './flipPreferences';

/** What this account has chosen for its cards. Read once: unstored, it has a new seed at every look. */
export function useFlipChoice(userId: string) {
  const [now, setNow] = useState(() => readFlipPreferences(userId));
  return {
    now,
    choose(change: Partial<FlipPreferences>) {
      const next = { ...now, ...change };
      writeFlipPreferences(userId, next);
      setNow(next);
    },
  };
}

export type FlipChoice = ReturnType<typeof useFlipChoice>;
