import { APP_CONFIGS, type AppVariant } from '../core/edition';

const STARTER_LANGUAGES = ['kr', 'en', 'ja', 'th', 'es'];

/** An edition is known by its language's code or by its own name. */
export const languageCodeOf = (name: string): string => APP_CONFIGS[name as AppVariant]?.languageCode ?? name;

/** Whether guests study this language's built-in words as a book, with reviews; the others see a few words a day. */
export const hasStarterBook = (name: string): boolean => STARTER_LANGUAGES.includes(languageCodeOf(name));
