import { useEffect, useState } from 'react';
import { runAfterInteractions } from '../../../platform/afterInteractions';

/** How many rows of a list to draw now: a few in the first frame, all once movements have ended. */
export function useProgressiveCount(total: number, initial = 8, enabled = true): number {
  const [count, setCount] = useState(initial);
  useEffect(() => {
    if (enabled && count < total) return runAfterInteractions(() => setCount(total));
  }, [enabled, count, total]);
  return enabled ? Math.min(total, count) : total;
}
