import { useLayoutEffect } from 'react';

/**
 * Calls with the milliseconds since the last frame while the screen is visible. It uses a layout effect, because a
 * hidden tab ends no others.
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
