import type { LanguageCode } from '../core/language';

/** An edition is known by its language's code or by its own name. */
const CODES: Record<string, LanguageCode> = {
  korean: 'kr',
  english: 'en',
  japanese: 'ja',
  thai: 'th',
  spanish: 'es',
  cantonese: 'yue',
  french: 'fr',
  german: 'de',
  russian: 'ru',
  vietnamese: 'vi',
};

const STARTER_LANGUAGES = ['kr', 'en', 'ja', 'th', 'es'];

export const languageCodeOf = (name: string): string => CODES[name] ?? name;

/** Whether guests study this language's built-in words as a book, with reviews; the others see a few words a day. */
export const hasStarterBook = (name: string): boolean => STARTER_LANGUAGES.includes(languageCodeOf(name));
