import { afterEach, expect, test, vi } from 'vitest';
import { runAfterInteractions } from './afterInteractions';

afterEach(() => vi.unstubAllGlobals());

test('what can wait runs when the device is idle, unless it was called off', () => {
  const waiting = new Map<number, () => void>();
  vi.stubGlobal('requestIdleCallback', (task: () => void) => {
    waiting.set(waiting.size + 1, task);
    return waiting.size;
  });
  vi.stubGlobal('cancelIdleCallback', (handle: number) => waiting.delete(handle));
  const done: string[] = [];
  runAfterInteractions(() => done.push('rows'));
  const callOff = runAfterInteractions(() => done.push('left screen'));
  callOff();
  expect(done).toEqual([]);
  for (const task of waiting.values()) task();
  expect(done).toEqual(['rows']);
});
