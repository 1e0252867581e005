import { create } from 'zustand';
import type { UiLocale } from './language';
import { storage } from './storage/storage';

const stored = storage.getItem('display-locale');

/** The interface language, which the server is told with every request. src/i18n fills it; everybody may read it. */
export const useCurrentUiLocale = create<{ locale: UiLocale }>(() => ({
  locale: stored === 'en' || stored === 'zh-TW' ? stored : 'zh-CN',
}));
