import { useUiLocale } from '../../../i18n/uiLocale';
import { BedDouble } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioRow } from '../../../ui/sheet/AppSheetRadioRow';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { finishAfterThis, SLEEP_MINUTES, setSleepTimer } from '../state/clock';
import { setRadio, useRadio } from '../state/radioStore';
import { MenuRow } from './MenuRow';
import { openPanel } from './MoreMenu';

/** When the sound stops by itself. */
export function TimerMenu() {
  const { t } = useUiLocale();
  const hasDeadline = useRadio(({ deadline }) => deadline !== null);
  const finishes = useRadio(({ finishAfterEpisode }) => finishAfterEpisode);
  const choose = (act: () => void) => () => {
    act();
    setRadio({ sheet: null });
  };
  return (
    <>
      <AppSheetCardGroup choiceOf={t('radio.timer')}>
        <AppSheetRadioRow
          title={t('radio.off')}
          selected={!hasDeadline && !finishes}
          onPress={choose(() => setSleepTimer(null))}
        />
        {SLEEP_MINUTES.map((count) => (
          <AppSheetRadioRow
            key={count}
            title={t('radio.minutes', { count })}
            selected={false}
            onPress={choose(() => setSleepTimer(count))}
          />
        ))}
        <AppSheetRadioRow
          title={t('radio.afterEpisode')}
          subtitle={t('radio.afterEpisodeHint')}
          selected={finishes}
          onPress={choose(finishAfterThis)}
        />
      </AppSheetCardGroup>
      {hasDeadline && <TimeLeft />}
      <AppSheetSectionHeader title={t('radio.sleepSection')} />
      <AppSheetCardGroup>
        <MenuRow
          Icon={BedDouble}
          title={t('radio.sleep')}
          detail={t('radio.sleepHint')}
          onPress={() => openPanel('sleep')}
        />
      </AppSheetCardGroup>
    </>
  );
}

/** Separate, because only this part is drawn again each minute. */
function TimeLeft() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const count = useRadio(({ deadline, timerNow }) =>
    Math.max(1, Math.ceil(((deadline ?? 0) - timerNow) / 60_000)),
  );
  return (
    <Text style={{ color: colors.ink2, fontSize: 12.5, lineHeight: 18, textAlign: 'center' }}>
      {t('radio.stopMinutes', { count })}
    </Text>
  );
}
