import type { UiLocale } from '../../core/language';

let convert: ((text: string) => string) | null = null;
let loading: Promise<void> | null = null;

/** Half a megabyte of phrases, which only readers of Traditional Chinese need. */
export function loadTraditional(): Promise<void> {
  loading ??= import('./toTraditional').then(
    ({ toTraditional }) => {
      convert = toTraditional;
    },
    (error: unknown) => {
      loading = null;
      throw error;
    },
  );
  return loading;
}

export const isTraditionalLoaded = (): boolean => convert !== null;

/** A Chinese text as readers of this interface language write it. Until the phrases are loaded, as it stands. */
export const chineseContent = (text: string, locale: UiLocale): string =>
  locale === 'zh-TW' && convert ? convert(text) : text;
