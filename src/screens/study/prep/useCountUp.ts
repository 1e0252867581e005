import { useLayoutEffect, useState } from 'react';

interface Counted {
  /** The words that are known by now. */
  known: number;
  expected: number;
  failed: boolean;
  still: boolean;
}

/** How many words the preparation claims: up to 60 % of what it expects, then one after the other as they are there. */
export function useCountUp({ known, expected, failed, still }: Counted): number {
  const [revealed, setRevealed] = useState(0);
  const jumps = known > 0 && still;
  const limit = known > 0 ? known : failed ? 0 : Math.max(1, Math.floor(expected * 0.6));
  const counting = !jumps && revealed < limit;
  const pace = known > 0 ? 60 : 280;

  // Only these effects end when the page goes behind another tab.
  useLayoutEffect(() => {
    if (!counting) return;
    const timer = setInterval(() => setRevealed((count) => Math.min(limit, count + 1)), pace);
    return () => clearInterval(timer);
  }, [counting, limit, pace]);
  return jumps ? known : revealed;
}
