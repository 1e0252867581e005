import { inTurn } from './inTurn';

/** The tabs of a browser are clients side by side, with one store and one session. */
export async function exclusively<T>(name: string, task: () => Promise<T>): Promise<T> {
  let isRunning = false;
  const run = () => {
    isRunning = true;
    return task();
  };
  try {
    return await (globalThis.navigator?.locks?.request(name, run) ?? inTurn(name, run));
  } catch (error) {
    if (isRunning) throw error;
    // A page that may store nothing gets no locks, and shares nothing with other tabs anyway.
    return inTurn(name, run);
  }
}
