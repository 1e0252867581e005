import { use } from 'react';
import { FixedSageAccentContext } from './FixedSageAccentContext';
import { type AppTheme, ThemeContext } from './ThemeProvider';

function useThemes() {
  const themes = use(ThemeContext);
  if (!themes) throw new Error('useAppTheme must be used within <ThemeProvider>');
  return themes;
}

/** The theme with its own sage accent, whatever the wallpaper. @public */
export const useThemeContext = (): AppTheme => useThemes().sage;

/** The theme that every component draws with; its accent is that of the wallpaper. */
export function useAppTheme(): AppTheme {
  const themes = useThemes();
  return use(FixedSageAccentContext) ? themes.sage : themes.scenic;
}
