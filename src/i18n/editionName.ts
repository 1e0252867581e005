import { type AppConfig, getAppConfig } from '../core/edition';
import type { UiLocale } from '../core/language';
import { chineseContent } from './traditional/chineseContent';
import { messageText } from './translate';

/** The name of this app or of another edition, in characters that the reader of this interface language can read. */
export function editionName(
  locale: UiLocale,
  { displayName, languageCode }: AppConfig = getAppConfig(),
): string {
  if (locale === 'en') return `Norva ${messageText(`language.${languageCode}`, locale)}`;
  return chineseContent(displayName, locale);
}
