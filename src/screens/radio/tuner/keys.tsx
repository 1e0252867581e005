import { useUiLocale } from '../../../i18n/uiLocale';
import { Repeat, Repeat1 } from '../../../ui/icons';
import { SideKey } from '../device/Transport';
import { speedText } from '../player/ExampleCard';
import { useRadio } from '../state/radioStore';
import { changeSpeed, cycleLoop } from '../state/tuning';

export function SpeedKey() {
  const { t } = useUiLocale();
  const speed = useRadio((state) => state.speed);
  return (
    <SideKey
      label={t('radio.speedValue', { speed })}
      text={speedText(speed)}
      on={speed !== 1}
      onPress={changeSpeed}
    />
  );
}

export function LoopKey() {
  const { t } = useUiLocale();
  const sentenceLoop = useRadio((state) => state.sentenceLoop);
  const episodeLoop = useRadio((state) => state.episodeLoop);
  return (
    <SideKey
      label={t(sentenceLoop ? 'radio.sentenceLoop' : 'radio.episodeLoop')}
      Icon={sentenceLoop ? Repeat1 : Repeat}
      on={sentenceLoop || episodeLoop}
      onPress={cycleLoop}
    />
  );
}
