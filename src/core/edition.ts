import type { LanguageCode } from './language';

export type AppVariant =
  | 'japanese'
  | 'english'
  | 'korean'
  | 'thai'
  | 'spanish'
  | 'cantonese'
  | 'french'
  | 'german'
  | 'russian'
  | 'vietnamese';

export interface AppConfig {
  variant: AppVariant;
  displayName: string;
  languageCode: LanguageCode;
  /** The name under which the host starts this edition. */
  nativeComponentName: string;
  appId: string;
  /** The learning language's Chinese name. */
  languageLabel: string;
  accent: string;
}

const edition = (
  variant: AppVariant,
  displayName: string,
  languageCode: LanguageCode,
  nativeComponentName: string,
  languageLabel: string,
  accent: string,
): AppConfig => ({
  variant,
  displayName,
  languageCode,
  nativeComponentName,
  appId: `com.norvaword.${variant}`,
  languageLabel,
  accent,
});

export const APP_CONFIGS: Record<AppVariant, AppConfig> = {
  japanese: edition('japanese', '诺瓦日语', 'ja', 'NorvaJapanese', '日语', '#d95b52'),
  english: edition('english', '诺瓦英语', 'en', 'NorvaEnglish', '英语', '#3978b8'),
  korean: edition('korean', '诺瓦韩语', 'kr', 'NorvaKorean', '韩语', '#4c8f82'),
  thai: edition('thai', '诺瓦泰语', 'th', 'NorvaThai', '泰语', '#9B66B1'),
  spanish: edition('spanish', '诺瓦西语', 'es', 'NorvaSpanish', '西班牙语', '#C34370'),
  cantonese: edition('cantonese', '诺瓦粤语', 'yue', 'NorvaCantonese', '粤语', '#C9823A'),
  french: edition('french', '诺瓦法语', 'fr', 'NorvaFrench', '法语', '#AB7F63'),
  german: edition('german', '诺瓦德语', 'de', 'NorvaGerman', '德语', '#C4A64E'),
  russian: edition('russian', '诺瓦俄语', 'ru', 'NorvaRussian', '俄语', '#9CA3AA'),
  vietnamese: edition('vietnamese', '诺瓦越南语', 'vi', 'NorvaVietnamese', '越南语', '#A8BF52'),
};

let active: AppConfig | null = null;

/** Fixes the edition for the life of the process. */
export function activateAppVariant(variant: AppVariant): AppConfig {
  if (active && active.variant !== variant) {
    throw new Error(`App variant is already initialized as ${active.variant}`);
  }
  active = APP_CONFIGS[variant];
  return active;
}

/** None in the local server, which serves all of them. */
export const activeVariant = (): AppVariant | undefined => active?.variant;

export function getAppConfig(): AppConfig {
  if (!active) throw new Error('App variant must be initialized before rendering');
  return active;
}
