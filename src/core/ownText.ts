import { currentUiLocale } from './currentUiLocale';

let inTraditional = (chinese: string): string => chinese;

/** The conversion to Traditional Chinese lives in a room above this one, which installs it here. */
export function setTraditionalWriting(write: (chinese: string) => string): void {
  inTraditional = write;
}

/** What the client says for itself where no message table is at hand; alerts, toasts and error cards show it as it is. */
export function ownText(chinese: string, english: string): string {
  const locale = currentUiLocale();
  if (locale === 'en') return english;
  return locale === 'zh-TW' ? inTraditional(chinese) : chinese;
}
