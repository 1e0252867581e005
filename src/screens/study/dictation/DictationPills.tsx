import { useUiLocale } from '../../../i18n/uiLocale';
import { Eye, Lightbulb, LightbulbOff } from '../../../ui/icons';
import { DictationPill } from './DictationPill';

interface Props {
  showHint: boolean;
  onToggleHint?(): void;
  onReveal(): void;
}

/** The two ways out for a learner who does not remember the word. */
export function DictationPills({ showHint, onToggleHint, onReveal }: Props) {
  const { t } = useUiLocale();
  return (
    <>
      {onToggleHint && (
        <DictationPill
          Icon={showHint ? LightbulbOff : Lightbulb}
          title={t(showHint ? 'study.kr.dictation.hideHint' : 'study.kr.dictation.hint')}
          selected={showHint}
          onPress={onToggleHint}
        />
      )}
      <DictationPill Icon={Eye} title={t('study.reveal')} onPress={onReveal} />
    </>
  );
}
