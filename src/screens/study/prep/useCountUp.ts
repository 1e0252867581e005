import { useLayoutEffect, useState } from 'react';

interface Counted {
  /** The number of words that are loaded. */
  known: number;
  expected: number;
  failed: boolean;
  still: boolean;
}

/** The number that the preparation shows: it rises to 60 % of the expected one, and then with each loaded word. */
export function useCountUp({ known, expected, failed, still }: Counted): number {
  const [revealed, setRevealed] = useState(0);
  const jumps = known > 0 && still;
  const limit = known > 0 ? known : failed ? 0 : Math.max(1, Math.floor(expected * 0.6));
  const counting = !jumps && revealed < limit;
  const pace = known > 0 ? 60 : 280;

  // Layout effects, because only these end when the page is behind another tab.
  useLayoutEffect(() => {
    if (!counting) return;
    const timer = setInterval(() => setRevealed((count) => Math.min(limit, count + 1)), pace);
    return () => clearInterval(timer);
  }, [counting, limit, pace]);
  return jumps ? known : revealed;
}
