import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useSinglePress } from './useSinglePress';

type Step = 'in' | 'out' | 'press';

it.each<[string, Step[], number]>([
  ['a click', ['in', 'out', 'press'], 1],
  ['a long press that is delivered before the release', ['in', 'press', 'out'], 1],
  ['a screen reader', ['press', 'press'], 2],
  ['two presses', ['in', 'out', 'press', 'in', 'out', 'press'], 2],
  ['a second finger before the release', ['in', 'in', 'out', 'press', 'out', 'press'], 1],
  ['a press after one that slipped off', ['in', 'in', 'out', 'in', 'out', 'press'], 1],
])('%s', (_, steps, times) => {
  const press = vi.fn();
  const { result } = renderHook(() => useSinglePress(press));
  const events = {
    in: result.current.onPressIn,
    out: result.current.onPressOut,
    press: result.current.onPress,
  };
  for (const step of steps) events[step]();
  expect(press).toHaveBeenCalledTimes(times);
});
