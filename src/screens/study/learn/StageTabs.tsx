import { useUiLocale } from '../../../i18n/uiLocale';
import { StudyTabs } from '../StudyTabs';

export type StageTab = 'write' | 'detail';

/** From the pad to the word's detail and back. */
export function StageTabs({ active, onChange }: { active: StageTab; onChange(tab: StageTab): void }) {
  const { t } = useUiLocale();
  const tabs = [
    { key: 'write', label: t('study.handwriting') },
    { key: 'detail', label: t('study.detail') },
  ] as const;
  return <StudyTabs tabs={tabs} active={active} onChange={onChange} />;
}
