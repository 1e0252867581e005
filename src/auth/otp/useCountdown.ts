import { useEffect, useState } from 'react';

/** Seconds until something may be asked for again. They go on while the learner looks for the message elsewhere. */
export function useCountdown(initially: number) {
  const [now, setNow] = useState(Date.now);
  const [until, setUntil] = useState(now + initially * 1000);
  const seconds = Math.max(0, Math.ceil((until - now) / 1000));
  const isRunning = seconds > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  function start(length: number): void {
    const at = Date.now();
    setNow(at);
    setUntil(at + length * 1000);
  }
  return { seconds, start };
}
