import { InteractionManager } from 'react-native';

/** Runs the task once animations and gestures are over; the returned function cancels it. */
export function runAfterInteractions(task: () => void): () => void {
  const handle = InteractionManager.runAfterInteractions(task);
  return () => handle.cancel();
}
