import type { UiLocale } from '../core/language';
import type { Bilingual } from '../data/wordFile';
import { traditionalContent } from './traditional/traditionalContent';

/** What authors have written in both languages, in the language of the interface. */
export function bilingualText(text: Bilingual | undefined, locale: UiLocale): string {
  const { zh = '', en = '' } = text ?? {};
  if (locale === 'en') return en;
  return locale === 'zh-TW' ? traditionalContent(zh) : zh;
}
