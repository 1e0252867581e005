import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { EmptyState } from '../../../ui/EmptyState';
import { Screen } from '../../../ui/Screen';

/** Where the language has no exam to prepare for. */
export function NoTarget({ section, body }: { section: string; body?: string }) {
  const { t } = useUiLocale();
  return (
    <Screen header={<AcademySubpageHeader title={section} />}>
      <EmptyState title={t('exam.noTarget')} body={body ?? t('exam.noTargetBody', { section })} />
    </Screen>
  );
}
