import { getAppConfig } from '../core/edition';
import type { UiLocale } from '../core/language';
import { chineseContent } from './traditional/chineseContent';
import { messageText } from './translate';

/** The name of this app, in characters that the reader of this interface language can read. */
export function editionName(locale: UiLocale): string {
  const { displayName, languageCode } = getAppConfig();
  if (locale === 'en') return `Norva ${messageText(`language.${languageCode}`, locale)}`;
  return chineseContent(displayName, locale);
}
