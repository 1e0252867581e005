import { useState } from 'react';
import { type FlipPreferences, readFlipPreferences, writeFlipPreferences } from './flipPreferences';

/** The account's choice of cards. Read only once, because without a stored choice each reading makes a new seed. */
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
