import { useEffect, useState } from 'react';
import { runAfterInteractions } from '../../../platform/afterInteractions';

const BATCH = 4;
const FIRST_PAUSE = 32;
const PAUSE = 48;

/** How many of a long list are drawn: a few at first, and the others while nothing else happens. */
export function useGrowingCount(list: readonly unknown[]): number {
  const [drawn, setDrawn] = useState({ of: list, count: BATCH });
  const count = drawn.of === list ? drawn.count : BATCH;
  useEffect(() => {
    if (count >= list.length) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = runAfterInteractions(() => {
      const pause = count === BATCH ? FIRST_PAUSE : PAUSE;
      timer = setTimeout(() => setDrawn({ of: list, count: count + BATCH }), pause);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, [list, count]);
  return count;
}
