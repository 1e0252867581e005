/** A learning language. Korean is "kr" here, not "ko". */
export type LanguageCode = 'ja' | 'en' | 'kr' | 'th' | 'es' | 'yue' | 'fr' | 'de' | 'ru' | 'vi';

export type UiLocale = 'zh-CN' | 'zh-TW' | 'en';
