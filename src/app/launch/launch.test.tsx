import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UiLocaleProvider } from '../../i18n/uiLocale';
import { ThemeProvider } from '../../ui/theme/ThemeProvider';
import type { LaunchStage } from './launchStages';

const app = vi.hoisted(() => ({ active: true, refreshAccess: async () => {}, logout: vi.fn() }));
vi.mock('../../auth/session/sessionOwner', () => ({
  sessionOperations: { refreshAccess: () => app.refreshAccess(), logout: () => app.logout() },
}));
vi.mock('../../platform/appState', () => ({ isAppActive: () => app.active }));

const { LaunchSurface } = await import('./LaunchSurface');

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const surface = (stage: LaunchStage) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <UiLocaleProvider>
      <ThemeProvider>
        <LaunchSurface stage={stage} onEntered={() => {}} />
      </ThemeProvider>
    </UiLocaleProvider>
  </SafeAreaProvider>
);
/** The overlay once the code of its details has come. */
async function show(stage: LaunchStage) {
  const shown = render(surface(stage));
  await act(() => vi.dynamicImportSettled());
  return shown;
}
const seconds = (count: number) => act(() => vi.advanceTimersByTimeAsync(count * 1000));

beforeEach(() => {
  vi.useFakeTimers();
  app.active = true;
  app.refreshAccess = vi.fn(async () => {});
});
afterEach(() => void vi.useRealTimers());

test('a start that cannot be verified tries again by itself, later each time', async () => {
  const { rerender } = await show('failed');
  for (const [tries, wait] of [5, 15, 30, 60, 60].entries()) {
    expect(screen.getByText(`${wait}s`)).toBeTruthy();
    await seconds(wait - 1);
    expect(app.refreshAccess).toHaveBeenCalledTimes(tries);
    await seconds(1);
    expect(app.refreshAccess).toHaveBeenCalledTimes(tries + 1);
    rerender(surface('checking'));
    rerender(surface('failed'));
  }
});

test('the countdown rests while the app is in the background, and a press does not lengthen it', async () => {
  const { rerender } = await show('failed');
  await seconds(2);
  app.active = false;
  await seconds(60);
  expect(screen.getByText('3s')).toBeTruthy();

  await act(async () => screen.getByRole('button', { name: '重新检查权限' }).click());
  expect(app.refreshAccess).toHaveBeenCalledTimes(1);
  rerender(surface('checking'));
  rerender(surface('failed'));
  expect(screen.getByText('5s')).toBeTruthy();
});

test('a device without a connection goes on counting, though nothing else changes on the screen', async () => {
  await show('failed');
  for (const [tries, wait] of [5, 15, 30, 60, 60, 60].entries()) {
    await seconds(wait);
    expect(app.refreshAccess).toHaveBeenCalledTimes(tries + 1);
  }
});

test('signing out tells first what goes with it', async () => {
  await show('failed');
  await act(async () => screen.getByRole('button', { name: '退出账号' }).click());
  expect(screen.getByText(/语法收藏和收藏的节目会被删除/)).toBeTruthy();
  await seconds(60);
  expect(app.refreshAccess).not.toHaveBeenCalled();
  expect(app.logout).not.toHaveBeenCalled();
  await act(async () => screen.getByRole('button', { name: '仍要退出' }).click());
  expect(app.logout).toHaveBeenCalledOnce();
});
