import type { ReactNode } from 'react';
import { useUiLocale } from '../../i18n/uiLocale';
import { ContentLocaleContext } from '../../ui/AcademyText';
import { EmptyState } from '../../ui/EmptyState';
import { Screen, type ScreenProps } from '../../ui/Screen';
import { SubpageHeader } from '../../ui/SubpageHeader';

interface Props {
  title: string;
  meta?: string;
  right?: ReactNode;
  scroll?: ScreenProps['scroll'];
  /** Called instead of leaving the page. */
  onBack?: () => void;
  /** Without content the page says that there is nothing yet. */
  children?: ReactNode;
}

/** The frame of the pages beside the course. Their texts come in the interface language. */
export function StarterSubpage({ children, scroll, ...header }: Props) {
  const { locale, t } = useUiLocale();
  return (
    <ContentLocaleContext value={locale}>
      <Screen header={<SubpageHeader {...header} />} scroll={scroll}>
        {children ?? <EmptyState title={t('starter.comingSoon')} />}
      </Screen>
    </ContentLocaleContext>
  );
}
