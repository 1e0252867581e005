import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { EmptyState } from '../../../ui/EmptyState';
import { Screen } from '../../../ui/Screen';

/** For an edition whose course has no lessons yet. */
export function StageNotReady({ title }: { title: string }) {
  const { t } = useUiLocale();
  return (
    <Screen header={<AcademySubpageHeader title={title} />}>
      <EmptyState title={t('starter.comingSoon')} />
    </Screen>
  );
}
