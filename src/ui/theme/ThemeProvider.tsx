import { createContext, type ReactNode, use, useCallback, useMemo, useRef, useState } from 'react';
import { useColorScheme } from 'react-native';
import { getAppConfig } from '../../core/edition';
import { storage } from '../../core/storage/storage';
import { darkColors, lightColors, type ThemeColors } from './colors';
import { fonts, resolveVariantFonts, type ThemeFonts } from './fonts';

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
const ThemeContext = createContext<AppTheme | null>(null);

function storedMode(): ThemeMode {
  const stored = storage.getItem(MODE_KEY);
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [mode, setModeState] = useState(storedMode);
  const deviceIsDark = useColorScheme() === 'dark';
  const latest = useRef(mode);

  const setMode = useCallback((next: ThemeMode) => {
    latest.current = next;
    setModeState(next);
    storage.setItem(MODE_KEY, next);
  }, []);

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
      toggle: () => setMode(isDarkIn(latest.current) ? 'light' : 'dark'),
    };
  }, [mode, deviceIsDark, themeFonts, setMode]);

  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

/** The theme with its own sage accent; components take useAppTheme, whose accent follows the wallpaper. */
export function useThemeContext(): AppTheme {
  const theme = use(ThemeContext);
  if (!theme) throw new Error('useAppTheme must be used within <ThemeProvider>');
  return theme;
}
