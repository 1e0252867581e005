/*
 * Holds the light, dark or system choice and provides the finished theme to the tree. The stored
 * choice and the scheme of the device decide the base colours; over them goes either the accent of
 * the chosen wallpaper or the default one, and both results travel in one context value. A change
 * of mode updates the state and storage together.
 */
import { createContext, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { useColorScheme } from 'react-native';
import { getAppConfig } from '../../core/edition';
import { storage } from '../../core/storage/storage';
import { darkColors, lightColors, type ThemeColors } from './colors';
import { fonts, resolveVariantFonts, type ThemeFonts } from './fonts';
import { resolveSelectedWallpaper, useWallpaperStore } from './wallpaperStore';
import { DEFAULT_DARK_PALETTE, DEFAULT_LIGHT_PALETTE, type WallpaperPalette } from './wallpapers';

export type ThemeMode = 'light' | 'dark' | 'system';

export interface AppTheme {
  mode: ThemeMode;
  isDark: boolean;
  colors: ThemeColors;
  fonts: ThemeFonts;
  setMode(mode: ThemeMode): void;
  toggle(): void;
}

const MODE_KEY = 'norvajp-app-theme';
/** The theme with the accent of the wallpaper, and with its own sage. */
export const ThemeContext = createContext<{ scenic: AppTheme; sage: AppTheme } | null>(null);

const withAccent = (theme: AppTheme, { accent, ink, soft }: WallpaperPalette): AppTheme => ({
  ...theme,
  colors: { ...theme.colors, accent, accentInk: ink, accentSoft: soft },
});

/**
 * Runs once, as the first value of the state. A missing or unknown entry means following the
 * device.
 */
function storedMode(): ThemeMode {
  const stored = storage.getItem(MODE_KEY);
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [mode, setModeState] = useState(storedMode);
  const deviceIsDark = useColorScheme() === 'dark';
  // Runs ahead of the rendered state, so that two toggles before the next render cancel out
  // instead of both starting from the old mode.
  const latest = useRef(mode);

  const setMode = useCallback((next: ThemeMode) => {
    latest.current = next;
    setModeState(next);
    storage.setItem(MODE_KEY, next);
  }, []);

  // State without a setter: the fonts are resolved once and keep their identity, so they never
  // cause a new theme.
  const [themeFonts] = useState(() => ({ ...fonts, ...resolveVariantFonts(getAppConfig().variant) }));
  const theme = useMemo<AppTheme>(() => {
    const isDarkIn = (now: ThemeMode) => (now === 'system' ? deviceIsDark : now === 'dark');
    const isDark = isDarkIn(mode);
    return {
      mode,
      isDark,
      colors: isDark ? darkColors : lightColors,
      fonts: themeFonts,
      setMode,
      // A toggle leaves the system mode: on a dark device it stores light, and the device is no
      // longer followed.
      toggle: () => setMode(isDarkIn(latest.current) ? 'light' : 'dark'),
    };
  }, [mode, deviceIsDark, themeFonts, setMode]);

  const { palette } = useWallpaperStore(() => resolveSelectedWallpaper(theme.isDark));
  // Made once here, because every component on the page asks for one of them.
  const themes = useMemo(
    () => ({
      scenic: withAccent(theme, palette),
      sage: withAccent(theme, theme.isDark ? DEFAULT_DARK_PALETTE : DEFAULT_LIGHT_PALETTE),
    }),
    [theme, palette],
  );
  return <ThemeContext value={themes}>{children}</ThemeContext>;
}
