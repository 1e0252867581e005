import { getCantoneseContentPreference } from '../../core/cantonesePreference';
import type { UiLocale } from '../../core/language';
import { simplifyCantoneseText } from '../../i18n/simplifyCantonese';

/** How explanations quote the lesson: in Chinese between “ ”, in English as it stands. */
const QUOTES: Record<UiLocale, RegExp> = {
  'zh-CN': /“[^”]*”/g,
  'zh-TW': /“[^”]*”/g,
  en: /\p{Script=Han}+/gu,
};

/** Authors quote in Traditional characters, but a lesson that is shown in Simplified ones is quoted as it is shown. */
export function quotedAsWritten<Content>(content: Content, locale: UiLocale): Content {
  if (getCantoneseContentPreference().script !== 'hans') return content;
  const lesson = JSON.stringify(content);
  const writeQuote = (quote: string): string => {
    const simplified = simplifyCantoneseText(quote);
    // Translations stand between the same marks; a reader of Traditional Chinese reads them in Traditional characters.
    const isOfLesson = locale !== 'zh-TW' || lesson.includes(simplified.slice(1, -1));
    return isOfLesson ? simplified : quote;
  };
  const write = (value: unknown): unknown => {
    if (typeof value === 'string') return value.replace(QUOTES[locale], writeQuote);
    if (Array.isArray(value)) return value.map(write);
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(Object.entries(value).map(([field, member]) => [field, write(member)]));
  };
  return write(content) as Content;
}
