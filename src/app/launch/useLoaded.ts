import { useEffect, useState } from 'react';
import { retryDelay } from './launchStages';

/**
 * Code that the start draws with once it is there; on a bad line it is asked for again. React would hold a `lazy` part
 * back for 300 ms, lest something flicker.
 */
export function useLoaded<Module>(load: () => Promise<Module>): Module | undefined {
  const [loaded, setLoaded] = useState<{ module: Module }>();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    void load().then(
      (module) => setLoaded({ module }),
      (fault) => {
        setTimeout(() => setAttempt(attempt + 1), retryDelay(attempt) * 1000);
        throw fault;
      },
    );
  }, [load, attempt]);
  return loaded?.module;
}
