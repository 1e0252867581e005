import { useMemo } from 'react';
import { type AppTheme, useThemeContext } from './ThemeProvider';
import { useScenicPalette } from './useScenicPalette';

/** The theme that every component draws with; its accent is that of the wallpaper. */
export function useAppTheme(): AppTheme {
  const theme = useThemeContext();
  const { accent, ink, soft } = useScenicPalette();
  const base = theme.colors;
  const colors = useMemo(
    () => ({ ...base, accent, accentInk: ink, accentSoft: soft }),
    [base, accent, ink, soft],
  );
  return { ...theme, colors };
}
