import { useEffect, useState } from 'react';
import { runAfterInteractions } from '../../../platform/afterInteractions';

/** How many rows of a list to draw now: a few with the first frame, the others when all movement is over. */
export function useProgressiveCount(total: number, initial = 8, enabled = true): number {
  const [count, setCount] = useState(initial);
  useEffect(() => {
    if (enabled && count < total) return runAfterInteractions(() => setCount(total));
  }, [enabled, count, total]);
  return enabled ? Math.min(total, count) : total;
}
