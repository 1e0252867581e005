/*
 * Drives the toast functions against a rendered ToastHost under fake timers, so the moment at
 * which each message leaves can be checked exactly.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { haptics } from '../core/device/haptics';
import { renderWithLayers } from './layers/renderWithLayers';
import { ToastHost } from './ToastHost';
import { toast } from './toasts';

beforeEach(() => {
  vi.useFakeTimers();
  renderWithLayers(<ToastHost />);
});
afterEach(() => {
  // The list of toasts outlives a test; running the timers that are left empties it for the next
  // one.
  act(() => vi.runAllTimers());
  vi.useRealTimers();
});

const shown = () => screen.queryAllByText(/^(一|二|三)$/).map((message) => message.textContent);
const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

test('each toast leaves on its own time, or when its message is tapped', () => {
  act(() => toast.success('一'));
  wait(1000);
  act(() => toast.celebrate('二'));
  act(() => toast.info('三'));
  expect(shown()).toEqual(['一', '二', '三']);

  // Now at 2600 ms, when the first toast ends. The third would last until 3600, the celebrating
  // one until 1000 + 3200 = 4200.
  wait(1600);
  expect(shown()).toEqual(['二', '三']);
  fireEvent.click(screen.getByText('三'));
  expect(shown()).toEqual(['二']);
  // At 4100 ms it still shows; 200 ms later it is gone.
  wait(1500);
  expect(shown()).toEqual(['二']);
  wait(200);
  expect(shown()).toEqual([]);
});

test('a toast without a message neither shows nor ticks', () => {
  const error = vi.spyOn(haptics, 'error');
  act(() => toast.error(''));
  act(() => toast.error(undefined));
  expect(error).not.toHaveBeenCalled();
  // Proves that the spy does see a tick once there is a message.
  act(() => toast.error('一'));
  expect(error).toHaveBeenCalledOnce();
  expect(shown()).toEqual(['一']);
});
