/** A learning language. Korean is "kr" here, not "ko". */
export type LanguageCode = 'ja' | 'en' | 'kr' | 'th' | 'es' | 'yue' | 'fr' | 'de' | 'ru' | 'vi';

export type UiLocale = 'zh-CN' | 'zh-TW' | 'en';

const NAMES: Record<string, string> = { ko: 'kr', 'ko-kr': 'kr', jp: 'ja', 'ja-jp': 'ja' };

/** One name for the codes under which a learning language travels. */
export function normalizeLearningLanguage(code: string): string {
  const language = code.trim().toLowerCase().replaceAll('_', '-');
  if (language.startsWith('en')) return 'en';
  if (language.startsWith('th')) return 'th';
  return NAMES[language] ?? language;
}
