import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useFadingRun } from './useFadingRun';

// Animations of tests end at once.
test('a demonstration is gone after it was stopped, and begins anew when it is played again', () => {
  const { result, rerender } = renderHook(({ playing }) => useFadingRun('กา', playing), {
    initialProps: { playing: true },
  });
  const now = () => [result.current.run, result.current.isShown];
  expect(now()).toEqual([0, true]);
  rerender({ playing: false });
  expect(now()).toEqual([0, false]);
  rerender({ playing: true });
  expect(now()).toEqual([1, true]);
});
