import { type AppTheme, useThemeContext } from './ThemeProvider';

/** The theme that every component draws with. */
export const useAppTheme = (): AppTheme => useThemeContext();
