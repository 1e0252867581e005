import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { storage } from '../storage/storage';
import { syncStudyClock } from './studyClock';
import { useStudyDay } from './useStudyDay';

afterEach(() => vi.useRealTimers());

test('the day turns at midnight and when the server’s clock arrives', () => {
  vi.useFakeTimers({ now: new Date(2025, 2, 6, 23, 59, 59, 990) });
  storage.clear();
  const { result, unmount } = renderHook(useStudyDay);
  expect(result.current).toBe('2025-03-06');
  act(() => vi.advanceTimersByTime(31));
  expect(result.current).toBe('2025-03-07');
  act(() => syncStudyClock({ serverTime: '2025-03-20T10:00:00Z', utcOffsetMinutes: 0 }));
  expect(result.current).toBe('2025-03-20');
  unmount();
  expect(vi.getTimerCount()).toBe(0);
});
