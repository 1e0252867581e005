import { useUiLocale } from '../../../i18n/uiLocale';
import { Moon } from '../../../ui/icons';
import { setRadio, useRadio } from '../state/radioStore';
import { SideKey } from './Transport';

export function TimerKey() {
  const { t } = useUiLocale();
  const isOn = useRadio(({ deadline, finishAfterEpisode }) => deadline !== null || finishAfterEpisode);
  return (
    <SideKey
      label={t('radio.timer')}
      Icon={Moon}
      on={isOn}
      filled
      onPress={() => setRadio({ sheet: 'timer' })}
    />
  );
}
