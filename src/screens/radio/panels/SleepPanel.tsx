import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { type RadioNoise, radioMedia } from '../../../platform/radioMedia';
import { Moon } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useRadioPalette } from '../device/palette';
import { beginBedtime, endBedtime } from '../state/bedtime';
import { SLEEP_MINUTES } from '../state/clock';
import { currentProgramme } from '../state/episodes';
import { setRadio, useRadio } from '../state/radioStore';
import { SheetButton } from './kit';
import { OptionRow } from './OptionRow';

const VOLUMES = [0.1, 0.25, 0.5];

/** Slow programmes to fall asleep with. */
export function SleepPanel() {
  const { t } = useUiLocale();
  const { ink, mute } = useRadioPalette();
  const title = useRadio(currentProgramme)?.title;
  const [noise, setNoise] = useState<RadioNoise>('rain');
  const [volume, setVolume] = useState(0.25);
  const [minutes, setMinutes] = useState(30);
  // Only with the device's player: the app's own one plays a single sound at a time.
  const hasNoise = radioMedia() !== null;
  const close = (act: () => void) => () => {
    act();
    setRadio({ panel: null });
  };
  return (
    <>
      <Text style={[styles.text, { color: mute }]}>{t('radio.sleepSubtitle')}</Text>
      {hasNoise && (
        <OptionRow
          options={[
            ['rain', t('radio.rain')],
            ['wave', t('radio.wave')],
            ['fire', t('radio.fire')],
            ['off', t('radio.noNoise')],
          ]}
          value={noise}
          onChange={setNoise}
        />
      )}
      {hasNoise && noise !== 'off' && (
        <OptionRow
          options={VOLUMES.map((share) => [share, t('radio.volume', { count: share * 100 })] as const)}
          value={volume}
          onChange={setVolume}
        />
      )}
      <OptionRow
        options={SLEEP_MINUTES.map((count) => [count, t('radio.minutes', { count })] as const)}
        value={minutes}
        onChange={setMinutes}
      />
      <Text style={[styles.title, { color: ink }]}>{title ?? t('radio.chooseEpisode')}</Text>
      <SheetButton
        label={t('radio.startSleep', { count: minutes })}
        Icon={Moon}
        prominent
        disabled={!title}
        onPress={close(() => beginBedtime(minutes, noise, volume))}
      />
      <SheetButton label={t('radio.endSleep')} onPress={close(endBedtime)} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 19 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
});
