import { useMemo } from 'react';
import { spanishAcademy } from '../../../courses/academyLessons';
import { turnedContent } from '../../../i18n/turnedContent';
import { useUiLocale } from '../../../i18n/uiLocale';

/** What the Spanish course calls its sections, themes and buttons. */
export function useSpanishTexts() {
  const { locale } = useUiLocale();
  return useMemo(() => turnedContent(spanishAcademy(), locale), [locale]);
}
