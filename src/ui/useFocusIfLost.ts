import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusIfLost } from '../platform/keyboardFocus';

/**
 * For a part that is new, or that changes with `turn`: keyboard users continue in it. With `toSuccessor`, they continue at
 * the control that has the name of the one that they pressed.
 */
export function useFocusIfLost(turn?: unknown, toSuccessor = false) {
  const part = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each turn
  useLayoutEffect(() => focusIfLost(part.current, toSuccessor), [turn]);
  return part;
}
