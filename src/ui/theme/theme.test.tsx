/*
 * Renders the theme hooks inside a real ThemeProvider and checks which accent and mode come out.
 * The wallpaper is changed through its store, as the app would do it, and the mode through storage
 * or toggle. The wallpaper store is shared by the tests of this file, so each test that needs a
 * certain picture selects it first.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../core/storage/storage';
import { FixedSageAccentContext } from './FixedSageAccentContext';
import { ThemeProvider } from './ThemeProvider';
import { useAppTheme, useThemeContext } from './useAppTheme';
import { useWallpaperStore } from './wallpaperStore';
import { optionById } from './wallpapers';

const MODE_KEY = 'norvajp-app-theme';

// The mode is read from storage, so it has to be there before a provider is rendered.
beforeEach(() => storage.setItem(MODE_KEY, 'light'));

const Sage = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <FixedSageAccentContext value={true}>{children}</FixedSageAccentContext>
  </ThemeProvider>
);

test('the accent follows the wallpaper, the gradient does not, and a fixed part keeps the sage', () => {
  act(() => useWallpaperStore.getState().select(optionById(false, 'cherry-dawn'), false));
  const { result } = renderHook(useAppTheme, { wrapper: ThemeProvider });
  expect(result.current.colors).toMatchObject({
    accent: '#9C6B72',
    accentInk: '#6E464C',
    accentSoft: '#F3E7E8',
    accentGradA: '#7C948C',
  });
  const base = renderHook(useThemeContext, { wrapper: ThemeProvider }).result.current;
  expect(base.colors.accent).toBe('#708780');
  // The same hook under the Sage wrapper: the context alone switches it from the wallpaper's
  // accent to the sage.
  expect(renderHook(useAppTheme, { wrapper: Sage }).result.current.colors.accent).toBe('#708780');
});

test('a page is drawn anew for the wallpaper of its own mode only', () => {
  const drawn = vi.fn();
  renderHook(() => drawn(useAppTheme().colors.accent), { wrapper: ThemeProvider });
  // The first render has already called the mock; only what the selections cause should count.
  drawn.mockClear();
  // The mode is light, so a new dark picture must not cost a render.
  act(() => useWallpaperStore.getState().select(optionById(true, 'violet-dusk'), true));
  expect(drawn).not.toHaveBeenCalled();
  act(() => useWallpaperStore.getState().select(optionById(false, 'lake-reeds'), false));
  expect(drawn).toHaveBeenCalledExactlyOnceWith('#5F8290');
});

test.each(['Dark', 'auto', null])('a stored mode of %s reads as that of the system', (stored) => {
  if (stored === null) storage.removeItem(MODE_KEY);
  else storage.setItem(MODE_KEY, stored);
  const { result } = renderHook(useAppTheme, { wrapper: ThemeProvider });
  expect(result.current).toMatchObject({ mode: 'system', isDark: false });
  // Reading an unknown mode leaves the stored value as it was; only a toggle writes.
  expect(storage.getItem(MODE_KEY)).toBe(stored);

  // From 'system', toggle goes to the opposite of what is shown, light here, and stores an
  // explicit mode from then on.
  act(() => result.current.toggle());
  expect([result.current.isDark, storage.getItem(MODE_KEY)]).toEqual([true, 'dark']);
  act(() => result.current.toggle());
  expect([result.current.isDark, storage.getItem(MODE_KEY)]).toEqual([false, 'light']);
});

test('a component without a theme says so', () => {
  // React also logs an error thrown while rendering, which would clutter the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useAppTheme)).toThrow('useAppTheme must be used within <ThemeProvider>');
});
