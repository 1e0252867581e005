import { useSyncExternalStore } from 'react';
import { foldableLayout, onFoldableChange } from '../../platform/foldableLayout';

let foldable = false;
const listeners = new Set<() => void>();
let forgetDevice: (() => void) | undefined;

function take(answer: unknown): void {
  if (typeof answer !== 'boolean' || answer === foldable) return;
  foldable = answer;
  for (const listener of listeners) listener();
}

/** Listens to the device and asks it once; an event that comes first is newer than the answer. */
function watchDevice(): () => void {
  let open = true;
  const forget = onFoldableChange((answer) => {
    open = false;
    take(answer);
  });
  foldableLayout()
    ?.getIsFoldableWindow()
    .then(
      (answer) => open && take(answer),
      () => {},
    );
  return () => {
    open = false;
    forget();
  };
}

/** One subscription at the device serves everybody. */
export function onFoldableWindowChange(listener: () => void): () => void {
  listeners.add(listener);
  forgetDevice ??= watchDevice();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    forgetDevice?.();
    forgetDevice = undefined;
  };
}

/** Whether the window belongs to an unfolded foldable. */
export const useFoldableWindow = (): boolean => useSyncExternalStore(onFoldableWindowChange, () => foldable);
