import { normalizeLearningLanguage } from '../core/language';
import { type MessageKey, messages } from './messages';
import { chromeT } from './uiLocale';

/** What a learning language is called, by the code that a server gives it. A code without a name is answered. */
export function languageLabel(code = ''): string {
  const key = `reading.lang.${normalizeLearningLanguage(code)}`;
  return Object.hasOwn(messages, key) ? chromeT(key as MessageKey) : code;
}
