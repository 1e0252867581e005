import { useLayoutEffect } from 'react';

/**
 * Calls with the milliseconds since the frame before, as long as the screen is in sight: a tab that is put away ends only
 * its layout effects.
 */
export function useFrames(onFrame: (ms: number) => void, running = true): void {
  useLayoutEffect(() => {
    if (!running) return;
    let last: number | undefined;
    const draw = (now: number) => {
      onFrame(last === undefined ? 0 : now - last);
      last = now;
      frame = requestAnimationFrame(draw);
    };
    let frame = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(frame);
  }, [onFrame, running]);
}
