import { create } from 'zustand';
import { deviceLocale } from '../platform/deviceLocale';
import type { UiLocale } from './language';
import { storage } from './storage/storage';

export const UI_LOCALE_STORAGE_KEY = 'display-locale';

const normalised = (tag?: string | null) => (tag ?? '').trim().replaceAll('_', '-').toLowerCase();

function isTraditional(tag: string): boolean {
  const [language, ...parts] = tag.split('-');
  return (
    language === 'zh' &&
    !parts.includes('hans') &&
    parts.some((part) => ['hant', 'tw', 'hk', 'mo'].includes(part))
  );
}

/** A stored choice. "ja" comes from the times when the interface also spoke Japanese. */
export function parseUiLocale(stored?: string | null): UiLocale {
  const tag = normalised(stored);
  if (tag === 'en' || tag === 'ja') return 'en';
  return isTraditional(tag) ? 'zh-TW' : 'zh-CN';
}

/** What suits a device: Chinese for everybody who reads it, English for all others. */
export function preferredUiLocale(device?: string | null): UiLocale {
  const tag = normalised(device);
  if (isTraditional(tag)) return 'zh-TW';
  return tag === '' || tag === 'zh' || tag.startsWith('zh-') ? 'zh-CN' : 'en';
}

function firstUiLocale(): UiLocale {
  const stored = storage.getItem(UI_LOCALE_STORAGE_KEY);
  if (stored) return parseUiLocale(stored);
  return preferredUiLocale(deviceLocale());
}

/** The interface language, which the server is told with every request. src/i18n fills it; everybody may read it. */
export const useCurrentUiLocale = create<{ locale: UiLocale }>(() => ({ locale: firstUiLocale() }));

export const currentUiLocale = (): UiLocale => useCurrentUiLocale.getState().locale;
