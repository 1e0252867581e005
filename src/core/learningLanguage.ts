import { APP_CONFIGS, getAppConfig } from './edition';
import type { LanguageCode } from './language';

export const getLearningLanguage = (): LanguageCode => getAppConfig().languageCode;

/** For components. The edition never changes, so there is nothing to subscribe to. */
export const useLearningLanguage = getLearningLanguage;

/** The language's Chinese name; an unknown code in capitals. */
export const getLanguageName = (code: string): string =>
  Object.values(APP_CONFIGS).find(({ languageCode }) => languageCode === code)?.languageLabel ??
  code.toUpperCase();

/** Whether a record that carries this language code belongs to the running edition. @public */
export function matchesLearningLanguage(code?: string): boolean {
  const wanted = code?.trim().toLowerCase() ?? '';
  const own = getLearningLanguage();
  return wanted === '' || wanted === own || (own === 'kr' && wanted === 'ko');
}

/** @public */
export const hasTransform = (code: string): boolean => code === 'ja' || code === 'kr';
