/** Nothing waits longer than this, however busy the device is. */
const LIMIT = 1000;

/**
 * Runs the task once the device has time for it; the returned function cancels it. React Native's InteractionManager
 * would run it at once, before the first frame.
 */
export function runAfterInteractions(task: () => void): () => void {
  if (!globalThis.requestIdleCallback) {
    const timer = setTimeout(task, 50);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(task, { timeout: LIMIT });
  return () => cancelIdleCallback(handle);
}
