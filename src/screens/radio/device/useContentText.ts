import type { UiLocale } from '../../../core/language';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { learningContent } from '../../../i18n/learningContent';
import { useUiLocale } from '../../../i18n/uiLocale';

/** Meanings and translations in the interface language. */
export function useContentText(): (text: string, contentLocale?: UiLocale) => string {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  return (text, contentLocale) => learningContent(text, locale, language, contentLocale);
}
