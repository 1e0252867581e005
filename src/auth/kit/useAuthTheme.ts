import { useMemo } from 'react';
import type { AppTheme } from '../../ui/theme/ThemeProvider';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { type AuthSurfacePalette, authSurface } from './authPalette';

export interface AuthTheme extends AppTheme {
  surface: AuthSurfacePalette;
}

/** The app's theme with the sage accent that every way in keeps, whatever wallpaper the learner has chosen. */
export function useAuthTheme(): AuthTheme {
  const theme = useAppTheme();
  const surface = authSurface(theme.isDark);
  const colors = useMemo(() => {
    const { accent, link: accentInk, onAccent, inkFaint } = surface;
    return { ...theme.colors, accent, accentInk, onAccent, inkFaint };
  }, [theme.colors, surface]);
  return { ...theme, surface, colors };
}
