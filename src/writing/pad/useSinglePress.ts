import { useRef } from 'react';

/** Lets only one press through at a time: a press that begins before the last one was released is ignored. */
export function useSinglePress(press: () => void) {
  const held = useRef(false);
  const tooEarly = useRef(false);
  return {
    onPressIn() {
      tooEarly.current = held.current;
      held.current = true;
    },
    onPressOut() {
      held.current = false;
    },
    // Comes after the release, and from a screen reader without either of the two above.
    onPress() {
      if (!tooEarly.current) press();
      tooEarly.current = false;
    },
  };
}
