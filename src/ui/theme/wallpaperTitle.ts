import type { UiLocale } from '../../core/language';
import { chineseContent } from '../../i18n/traditional/chineseContent';
import type { WallpaperOption } from './wallpapers';

/** A wallpaper's name. What it is called in Chinese, its id says in English: "bamboo-mist". */
export function wallpaperTitle({ id, title }: WallpaperOption, locale: UiLocale): string {
  if (locale !== 'en') return chineseContent(title, locale);
  return id.charAt(0).toUpperCase() + id.slice(1).replaceAll('-', ' ');
}
