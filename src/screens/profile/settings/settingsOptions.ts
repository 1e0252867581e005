/*
 * Lists the fixed choices behind several settings: theme, interface language, reminder time, and
 * script and dialect of Cantonese. The lists are plain constants holding message keys rather than
 * texts, so they can be built once, before any language is known. At display time inWords turns a
 * list into translated rows.
 */
import type { CantoneseContentPreference } from '../../../core/cantonesePreference';
import type { UiLocale } from '../../../core/language';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import { Clock, Globe, type Icon, Languages, MessageCircle, Moon, Sun, SunMoon } from '../../../ui/icons';
import type { ThemeMode } from '../../../ui/theme/ThemeProvider';

/**
 * title and subtitle are keys, so a misspelt one fails type checking instead of reaching the
 * screen.
 */
interface Choice<Value> {
  value: Value;
  title: MessageKey;
  subtitle?: MessageKey;
  icon: Icon;
}

/** The choices as a learner reads them. */
export const inWords = <Value>(choices: Choice<Value>[], t: Translate) =>
  choices.map((choice) => ({
    ...choice,
    title: t(choice.title),
    subtitle: choice.subtitle && t(choice.subtitle),
  }));

/**
 * The annotation rejects a value outside ThemeMode, but it does not notice when a mode is left
 * out; a new mode has to be added here by hand.
 */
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

/**
 * useReminderSettings looks a time up here by exact string equality, so hours need their leading
 * zero: '7:30' would not find '07:30'. A time outside this list is still shown, only without a
 * name for its part of the day.
 */
export const REMINDER_TIME_PRESETS: Choice<string>[] = [
  { value: '07:30', title: 'onboarding.reminder.morning', icon: Clock },
  { value: '12:30', title: 'onboarding.reminder.noon', icon: Clock },
  { value: '20:00', title: 'onboarding.reminder.evening', icon: Clock },
  { value: '22:00', title: 'onboarding.reminder.night', icon: Clock },
];

export const CANTONESE_SCRIPT_OPTIONS: Choice<CantoneseContentPreference['script']>[] = [
  { value: 'hant', title: 'settings.script.hant', subtitle: 'settings.script.hantMeta', icon: Languages },
  { value: 'hans', title: 'settings.script.hans', subtitle: 'settings.script.hansMeta', icon: Languages },
];

export const CANTONESE_DIALECT_OPTIONS: Choice<CantoneseContentPreference['dialect']>[] = [
  { value: 'hk', title: 'settings.dialect.hk', subtitle: 'settings.dialect.hkMeta', icon: MessageCircle },
  { value: 'gz', title: 'settings.dialect.gz', subtitle: 'settings.dialect.gzMeta', icon: MessageCircle },
];
