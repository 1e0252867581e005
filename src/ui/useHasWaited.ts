import { useEffect, useState } from 'react';

/** Whether the caller has been on the page for this many milliseconds. */
export function useHasWaited(time: number): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), time);
    return () => clearTimeout(timer);
  }, [time]);
  return hasWaited;
}
