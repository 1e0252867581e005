import type { Animated } from 'react-native';
import { expect, test } from 'vitest';
import { beginPress, pressRegion, startMove } from './pressRegion';

test('a button touched in a moving sheet stays pressed when the sheet arrives under the finger', () => {
  let arrive = () => {};
  const move: Animated.CompositeAnimation = {
    start: (whenDone) => {
      arrive = () => whenDone?.({ finished: true });
    },
    stop() {},
    reset() {},
  };
  startMove(move);
  beginPress();
  arrive();
  expect(pressRegion.top).toBe(Number.POSITIVE_INFINITY);
  beginPress();
  expect(pressRegion.top).toBeUndefined();
});
