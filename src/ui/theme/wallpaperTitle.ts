import type { UiLocale } from '../../core/language';
import { chineseContent } from '../../i18n/traditional/chineseContent';
import type { WallpaperOption } from './wallpapers';

/** The name of a wallpaper. In English it is made of the id, such as "bamboo-mist". */
export function wallpaperTitle({ id, title }: WallpaperOption, locale: UiLocale): string {
  if (locale !== 'en') return chineseContent(title, locale);
  return id.charAt(0).toUpperCase() + id.slice(1).replaceAll('-', ' ');
}
