import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useTimedRun } from './useTimedRun';

const onTick = vi.fn();
const begin = (durationSec: number, handIn: () => Promise<string>, secondsLeft: number | null = null) =>
  renderHook(() => useTimedRun({ durationSec, secondsLeft, onTick, handIn })).result;

beforeEach(() => {
  vi.useFakeTimers();
  onTick.mockReset();
});
afterEach(() => void vi.useRealTimers());

test('a run hands itself in once when the time is up; refused, it waits for the learner', async () => {
  const handIn = vi.fn(() => Promise.reject(new Error('No')));
  const result = begin(60, handIn);
  act(() => result.current.startTimed());
  await act(() => vi.advanceTimersByTimeAsync(59_000));
  expect([result.current.remainingSec, handIn.mock.calls.length]).toEqual([1, 0]);
  await act(() => vi.advanceTimersByTimeAsync(30_000));
  expect(handIn.mock.calls).toEqual([[60]]);
  expect([result.current.error, result.current.isTimeUp]).toEqual(['No', true]);
  act(() => result.current.submit());
  expect(handIn).toHaveBeenCalledTimes(2);
});

test('a double tap hands in once, and a run that is handed in stays so', async () => {
  const handIn = vi.fn(async () => 'a1');
  const result = begin(0, handIn);
  await act(async () => {
    result.current.submit();
    result.current.submit();
  });
  await act(async () => result.current.submit());
  expect([handIn.mock.calls.length, result.current.attemptId]).toEqual([1, 'a1']);
});

test('the clock goes on from where it stood, also when the device is set back', async () => {
  const handIn = vi.fn(async () => 'a1');
  const result = begin(600, handIn, 90);
  vi.setSystemTime(Date.now() - 3_600_000);
  await act(() => vi.advanceTimersByTimeAsync(30_000));
  expect([result.current.remainingSec, handIn.mock.calls]).toEqual([60, []]);
  expect(onTick).toHaveBeenLastCalledWith(60);
});

test('time passes while a phone sleeps, whose timers and steady clock rest', async () => {
  const handIn = vi.fn(async () => 'a1');
  const result = begin(600, handIn, 90);
  vi.setSystemTime(Date.now() + 80_000);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect([result.current.remainingSec, handIn.mock.calls]).toEqual([9, []]);
  vi.setSystemTime(Date.now() + 3_600_000);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(handIn.mock.calls).toEqual([[600]]);
});
