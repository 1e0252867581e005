import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { radioMedia } from '../../../platform/radioMedia';
import { AppSheetSwitch } from '../../../ui/sheet/AppSheetSwitch';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { programmeOfSlot, scheduleTimes } from '../rules/schedule';
import { setAutoTuning } from '../state/clock';
import { useRadio } from '../state/radioStore';
import { readReminders, toggleReminder } from '../state/reminders';
import { PanelCard } from './kit';
import { OptionButton } from './OptionRow';
import { useAction } from './useAction';

/** A browser cannot remind. A phone whose app lacks the player says so when it is asked. */
function canRemind(): boolean {
  const device = radioMedia();
  return !device || device.schedule !== undefined;
}

/** What begins by itself today, and of what the learner is reminded. */
export function SchedulePanel() {
  const { t } = useUiLocale();
  const { ink, mute } = useRadioPalette();
  const programmes = useRadio((state) => state.programmes);
  const autoTuning = useRadio((state) => state.autoTuning);
  const [reminders, setReminders] = useState(() => readReminders());
  const { busy, message, run } = useAction();
  const reminds = canRemind();
  const toggle = (time: string) =>
    run(async () => {
      setReminders(await toggleReminder(time));
      return '';
    });
  return (
    <>
      <Text style={[styles.text, { color: mute }]}>
        {t(reminds ? 'radio.scheduleDescription' : 'radio.pageSchedule')}
      </Text>
      <PanelCard>
        <RadioPressable
          role="switch"
          label={t('radio.autoSchedule')}
          on={autoTuning}
          onPress={() => setAutoTuning(!autoTuning)}
          style={styles.auto}
        >
          <Text style={[styles.name, { color: ink }]}>{t('radio.autoSchedule')}</Text>
          <AppSheetSwitch on={autoTuning} />
        </RadioPressable>
      </PanelCard>
      {scheduleTimes.map((time, i) => {
        const isOn = reminders.includes(time);
        return (
          <View key={time} style={styles.slot}>
            <Text style={[styles.programme, { color: ink }]}>
              <Text style={{ fontFamily: fonts.latinBold, color: ink }}>{time}</Text>
              {` · ${programmeOfSlot(programmes, i)?.title ?? t('radio.noEpisode')}`}
            </Text>
            {reminds && (
              <OptionButton
                label={t(isOn ? 'radio.cancelReminder' : 'radio.remindBefore')}
                on={isOn}
                disabled={busy}
                onPress={() => toggle(time)}
              />
            )}
          </View>
        );
      })}
      <Text live="status" style={[styles.text, { color: ink }]}>
        {busy ? t('radio.processing') : message}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 19 },
  auto: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  slot: { gap: 7, paddingHorizontal: 4 },
  programme: { fontSize: 14.5, lineHeight: 21 },
});
