import { OTHER_CODES } from '../../core/language';

/** One name for each language, so that it has one record. */
export function progressLanguage(language: string): string {
  const code = language.toLowerCase();
  return OTHER_CODES[code] ?? code;
}
