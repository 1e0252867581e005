import { type MessageKey, messages } from './messages';
import { chromeT } from './uiLocale';

/** What a learning language is called, by the code that a server gives it. A code without a name is answered. */
export function languageLabel(code = ''): string {
  const known = code.toLowerCase();
  const key = `reading.lang.${known === 'ko' ? 'kr' : known}`;
  return Object.hasOwn(messages, key) ? chromeT(key as MessageKey) : code;
}
