import { use } from 'react';
import { FixedSageAccentContext } from './FixedSageAccentContext';
import { type AppTheme, ThemeContext } from './ThemeProvider';

/** The theme that every component draws with; its accent is that of the wallpaper. */
export function useAppTheme(): AppTheme {
  const themes = use(ThemeContext);
  if (!themes) throw new Error('useAppTheme must be used within <ThemeProvider>');
  return use(FixedSageAccentContext) ? themes.sage : themes.scenic;
}
