import { getAppConfig } from './edition';
import type { LanguageCode } from './language';

const NAMES: Record<LanguageCode, string> = {
  ja: '日语',
  kr: '韩语',
  en: '英语',
  th: '泰语',
  es: '西班牙语',
  yue: '粤语',
  fr: '法语',
  de: '德语',
  ru: '俄语',
  vi: '越南语',
};

export const getLearningLanguage = (): LanguageCode => getAppConfig().languageCode;

/** For components. The edition never changes, so there is nothing to subscribe to. */
export const useLearningLanguage = getLearningLanguage;

/** The language's Chinese name; an unknown code in capitals. */
export const getLanguageName = (code: string): string =>
  Object.hasOwn(NAMES, code) ? NAMES[code as LanguageCode] : code.toUpperCase();

/** Whether a record that carries this language code belongs to the running edition. */
export function matchesLearningLanguage(code?: string): boolean {
  const wanted = (code ?? '').trim().toLowerCase();
  const own = getLearningLanguage();
  return wanted === '' || wanted === own || (own === 'kr' && wanted === 'ko');
}

export const hasTransform = (code: string): boolean => code === 'ja' || code === 'kr';
