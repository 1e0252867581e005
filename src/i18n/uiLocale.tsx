import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';
import type { UiLocale } from '../core/language';
import { storage } from '../core/storage/storage';
import { useCurrentUiLocale } from '../core/uiLocale';
import { type MessageKey, messages } from './messages';

export type MessageValues = Record<string, string | number | boolean | null | undefined>;
export type Translate = (key: MessageKey, values?: MessageValues) => string;

export interface UiLocaleContextValue {
  locale: UiLocale;
  setLocale(locale: UiLocale): void;
  t: Translate;
}

export const UI_LOCALE_STORAGE_KEY = 'display-locale';

const UiLocaleContext = createContext<UiLocaleContextValue | null>(null);

function translate(locale: UiLocale, key: MessageKey, values: MessageValues = {}): string {
  const message = messages[key];
  const text = (locale === 'en' ? message?.en : undefined) ?? message?.['zh-CN'] ?? key;
  return text.replace(/\{(\w+)\}/g, (whole, name: string) => String(values[name] ?? whole));
}

function storedLocale(): UiLocale {
  const stored = storage.getItem(UI_LOCALE_STORAGE_KEY);
  return stored === 'en' || stored === 'zh-TW' ? stored : 'zh-CN';
}

/** For texts outside of screens. */
export const chromeT: Translate = (key, values) => translate(storedLocale(), key, values);

export function UiLocaleProvider({ children }: { children: ReactNode }) {
  const [locale, setLocaleState] = useState(storedLocale);
  const setLocale = useCallback((next: UiLocale) => {
    storage.setItem(UI_LOCALE_STORAGE_KEY, next);
    useCurrentUiLocale.setState({ locale: next });
    setLocaleState(next);
  }, []);
  const value = useMemo<UiLocaleContextValue>(
    () => ({ locale, setLocale, t: (key, values) => translate(locale, key, values) }),
    [locale, setLocale],
  );
  return <UiLocaleContext value={value}>{children}</UiLocaleContext>;
}

export function useUiLocale(): UiLocaleContextValue {
  const value = use(UiLocaleContext);
  if (!value) throw new Error('useUiLocale must be used inside UiLocaleProvider');
  return value;
}
