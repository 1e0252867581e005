import type { ReactNode } from 'react';
import type { UiLocale } from '../../../core/language';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ContentLocaleContext } from '../../../ui/AcademyText';

/** The server has answered in the interface language, so texts on the page are not translated again. */
export function ExamTexts({ writtenIn, children }: { writtenIn?: UiLocale; children: ReactNode }) {
  const { locale } = useUiLocale();
  return <ContentLocaleContext value={writtenIn ?? locale}>{children}</ContentLocaleContext>;
}
