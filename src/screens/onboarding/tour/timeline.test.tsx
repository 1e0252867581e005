/*
 * Moves a value through a whole loop in 201 half steps and checks what usePhase counts and how
 * seldom it draws.
 */
import { act, renderHook } from '@testing-library/react';
import { Animated } from 'react-native';
import { expect, test } from 'vitest';
import { usePhase } from './timeline';

test('a whole loop draws anew only where a threshold is passed, and counts one that is just reached', () => {
  const p = new Animated.Value(0);
  const thresholds = [25, 49, 95];
  let drawn = 0;
  const { result } = renderHook(() => {
    drawn += 1;
    return usePhase(p, thresholds);
  });
  const phases = new Map<number, number>();
  // Half steps are exact as floating-point numbers, so 48.5 and 94.5 are found again as keys of
  // the map.
  for (let position = 0; position <= 100; position += 0.5) {
    act(() => p.setValue(position));
    phases.set(position, result.current);
  }
  expect([48.5, 49, 94.5, 95].map((position) => phases.get(position))).toEqual([1, 2, 2, 3]);
  // React may look once more before it lets an unchanged state be.
  expect(drawn).toBeLessThan(10);
});
