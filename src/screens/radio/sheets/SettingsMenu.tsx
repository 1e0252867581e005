import { useUiLocale } from '../../../i18n/uiLocale';
import { Button } from '../../../ui/Button';
import { Moon } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetSegment } from '../../../ui/sheet/AppSheetSegment';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import { speedText } from '../player/ExampleCard';
import { setRadio, useRadio } from '../state/radioStore';
import { changeTape, shuffleTape } from '../state/tape';
import { MenuRow } from './MenuRow';

const REPEATS = [1, 2, 3, 5];
export const SPEEDS = [0.8, 1, 1.25];

const SWITCHES = {
  meaning: ['radio.meaning', 'radio.meaningHint'],
  example: ['radio.example', 'radio.exampleHint'],
  cover: ['radio.cover', 'radio.coverHint'],
  shadow: ['radio.shadowPause', 'radio.shadowPauseHint'],
  endlessLoop: ['radio.endlessLoop', 'radio.loopHint'],
} as const;

function Switch({ name }: { name: keyof typeof SWITCHES }) {
  const { t } = useUiLocale();
  const value = useRadio((state) => state[name]);
  const [title, hint] = SWITCHES[name];
  return (
    <AppSheetToggleRow
      title={t(title)}
      subtitle={t(hint)}
      value={value}
      onChange={(on) => changeTape({ [name]: on })}
    />
  );
}

/** How the tape plays. */
export function SettingsMenu() {
  const { t } = useUiLocale();
  const repeats = useRadio((state) => state.repeats);
  const speed = useRadio((state) => state.speed);
  const shuffled = useRadio((state) => state.shuffled);
  const hasTimer = useRadio(({ deadline, finishAfterEpisode }) => deadline !== null || finishAfterEpisode);
  return (
    <>
      <AppSheetSectionHeader title={t('radio.everyWord')} />
      <AppSheetCardGroup>
        <Switch name="meaning" />
        <Switch name="example" />
        <Switch name="cover" />
      </AppSheetCardGroup>
      <AppSheetSectionHeader title={t('radio.rhythm')} />
      <AppSheetCardGroup>
        <AppSheetSegment
          title={t('radio.repeatWord')}
          options={REPEATS.map((count) => ({ value: count, label: t('radio.repeatCount', { count }) }))}
          value={repeats}
          onChange={(count) => changeTape({ repeats: count })}
        />
        <AppSheetSegment
          title={t('radio.speed')}
          options={SPEEDS.map((rate) => ({ value: rate, label: speedText(rate) }))}
          value={speed}
          onChange={(rate) => changeTape({ speed: rate })}
        />
        <Switch name="shadow" />
      </AppSheetCardGroup>
      <AppSheetSectionHeader title={t('radio.other')} />
      <AppSheetCardGroup>
        <AppSheetToggleRow
          title={t('radio.shuffle')}
          subtitle={t('radio.shuffleHint')}
          value={shuffled}
          onChange={shuffleTape}
        />
        <Switch name="endlessLoop" />
        <MenuRow
          Icon={Moon}
          title={t('radio.timer')}
          detail={t('radio.timerHint')}
          filled={hasTimer}
          trailing={hasTimer ? '✓' : undefined}
          onPress={() => setRadio({ sheet: 'timer' })}
        />
      </AppSheetCardGroup>
      <Button label={t('radio.done')} onPress={() => setRadio({ sheet: null })} />
    </>
  );
}
