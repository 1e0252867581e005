import { use } from 'react';
import { FixedSageAccentContext } from './FixedSageAccentContext';
import { useThemeContext } from './ThemeProvider';
import { useWallpaperStore } from './wallpaperStore';
import {
  DEFAULT_DARK_PALETTE,
  DEFAULT_LIGHT_PALETTE,
  optionById,
  type WallpaperOption,
  type WallpaperPalette,
} from './wallpapers';

/** The wallpaper behind the screens in the current mode. */
export function useSelectedWallpaper(): WallpaperOption {
  const { isDark } = useThemeContext();
  const id = useWallpaperStore((state) => (isDark ? state.darkSelectionID : state.lightSelectionID));
  return optionById(isDark, id);
}

export function useScenicPalette(): WallpaperPalette {
  const { isDark } = useThemeContext();
  const { palette } = useSelectedWallpaper();
  if (!use(FixedSageAccentContext)) return palette;
  return isDark ? DEFAULT_DARK_PALETTE : DEFAULT_LIGHT_PALETTE;
}
