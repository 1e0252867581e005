import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { onKeyboardFrame } from '../platform/keyboardFrame';

/** How much of a part lies under the on-screen keyboard, from the part's lower edge. */
export function useKeyboardCover(part: RefObject<View | null>): number {
  const [covered, setCovered] = useState(0);
  useEffect(
    () =>
      onKeyboardFrame((frame) => {
        if (!frame) return setCovered(0);
        part.current?.measureInWindow((_x, y, _width, height) => {
          // A sheet that is still rising would be measured far below the window.
          const lowerEdge = Math.min(y + height, frame.bottom);
          setCovered(Math.max(0, Math.round(lowerEdge - frame.top)));
        });
      }),
    [part],
  );
  return covered;
}
