import type { UiLocale } from '../../src/core/language';
import type { Bilingual } from '../../src/data/wordFile';

/** Traditional Chinese is derived from the Simplified text by the client. */
export const textIn = (text: Bilingual, locale: UiLocale): string => (locale === 'en' ? text.en : text.zh);
