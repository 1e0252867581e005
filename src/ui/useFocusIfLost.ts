import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusIfLost } from '../platform/keyboardFocus';

/** For a part that is new, or that changes with `turn`: keyboard users continue in it. */
export function useFocusIfLost(turn?: unknown) {
  const part = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each turn
  useLayoutEffect(() => focusIfLost(part.current), [turn]);
  return part;
}
