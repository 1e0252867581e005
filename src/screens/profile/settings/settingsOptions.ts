import type { CantoneseContentPreference } from '../../../core/cantonesePreference';
import type { UiLocale } from '../../../core/language';
import type { MessageKey } from '../../../i18n/messages';
import { Clock, Globe, type Icon, Moon, Sun, SunMoon } from '../../../ui/icons';
import type { ThemeMode } from '../../../ui/theme/ThemeProvider';

interface Choice<Value> {
  value: Value;
  title: MessageKey;
  subtitle?: MessageKey;
  icon: Icon;
}

export const THEME_MODE_OPTIONS: Choice<ThemeMode>[] = [
  { value: 'system', title: 'settings.themeSystem', icon: SunMoon },
  { value: 'light', title: 'settings.themeLight', icon: Sun },
  { value: 'dark', title: 'settings.themeDark', icon: Moon },
];

export const UI_LOCALE_OPTIONS: Choice<UiLocale>[] = [
  { value: 'zh-CN', title: 'settings.localeZh', subtitle: 'settings.localeZhMeta', icon: Globe },
  { value: 'zh-TW', title: 'settings.localeHant', subtitle: 'settings.localeHantMeta', icon: Globe },
  { value: 'en', title: 'settings.localeEn', subtitle: 'settings.localeEnMeta', icon: Globe },
];

export const REMINDER_TIME_PRESETS: Choice<string>[] = [
  { value: '07:30', title: 'onboarding.reminder.morning', icon: Clock },
  { value: '12:30', title: 'onboarding.reminder.noon', icon: Clock },
  { value: '20:00', title: 'onboarding.reminder.evening', icon: Clock },
  { value: '22:00', title: 'onboarding.reminder.night', icon: Clock },
];

/** Chinese in every interface language: they are for people who read Cantonese. */
interface FixedChoice<Value> {
  value: Value;
  title: string;
  subtitle: string;
}

export const CANTONESE_SCRIPT_OPTIONS: FixedChoice<CantoneseContentPreference['script']>[] = [
  { value: 'hant', title: '繁体', subtitle: '香港、澳门常用字形' },
  { value: 'hans', title: '简体', subtitle: '内地常用字形' },
];

export const CANTONESE_DIALECT_OPTIONS: FixedChoice<CantoneseContentPreference['dialect']>[] = [
  { value: 'hk', title: '香港用语', subtitle: '港式词汇与习惯' },
  { value: 'gz', title: '广州用语', subtitle: '广府词汇与习惯' },
];
