import type { TimeoutProvider } from '@tanstack/react-query';

/** What a timer's 32 bits hold; anything longer would fire at once. */
const LONGEST = 2 ** 31 - 1;

interface Timer {
  running: ReturnType<typeof setTimeout>;
  [Symbol.toPrimitive](): number;
}

/** Timers for weeks: an answer that is to be kept for 30 days needs one. */
export const longTimers: TimeoutProvider<Timer> = {
  setTimeout(callback, delay) {
    const wait = (left: number): ReturnType<typeof setTimeout> =>
      left <= LONGEST
        ? setTimeout(callback, left)
        : setTimeout(() => {
            timer.running = wait(left - LONGEST);
          }, LONGEST);
    const timer: Timer = { running: wait(delay), [Symbol.toPrimitive]: () => Number(timer.running) };
    return timer;
  },
  clearTimeout: (timer) => clearTimeout(timer?.running),
  setInterval(callback, delay) {
    const running = setInterval(callback, Math.min(delay, LONGEST));
    return { running, [Symbol.toPrimitive]: () => Number(running) };
  },
  clearInterval: (timer) => clearInterval(timer?.running),
};
