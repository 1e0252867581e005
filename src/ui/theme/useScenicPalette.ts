/*
 * Gives components the selected picture and its colours. The picture comes from the wallpaper
 * store, the colours from the theme, so inside a part with the fixed sage the two need not match.
 */
import { useAppTheme } from './useAppTheme';
import { resolveSelectedWallpaper, useWallpaperStore } from './wallpaperStore';
import type { WallpaperOption, WallpaperPalette } from './wallpapers';

/** The wallpaper behind the screens in the current mode. */
export function useSelectedWallpaper(): WallpaperOption {
  const { isDark } = useAppTheme();
  // The selector ignores its argument and reads the store itself. It answers an entry of the
  // constant lists, so the component is drawn again only when the picture of its mode changes.
  return useWallpaperStore(() => resolveSelectedWallpaper(isDark));
}

export function useScenicPalette(): WallpaperPalette {
  const { accent, accentInk: ink, accentSoft: soft } = useAppTheme().colors;
  return { accent, ink, soft };
}
