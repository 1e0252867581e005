/*
 * Lets the learner pick a time and switch the reminder on or off, with a preview of the
 * notification below. The two are separate fields of the state: picking a time does not switch the
 * reminder on, and switching it off keeps the time. Both report through onChange and show their
 * effect when the new state comes in. Without reminder support the switch is disabled, yet the
 * times can still be picked.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { learningReminder } from '../../../platform/learningReminder';
import { BellRing } from '../../../ui/icons';
import { AppSheetSwitch } from '../../../ui/sheet/AppSheetSwitch';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceCard } from './ChoiceCard';
import { displayTime } from './displayTime';
import { NotificationPreview } from './NotificationPreview';
import { REMINDER_SLOTS } from './reminderSlots';
import { StepHeader } from './StepHeader';
import type { StepProps } from './stepProps';
import { TintedBox } from './TintedBox';

/** When to be reminded, and whether at all. */
export function ReminderStep({ state, onChange }: StepProps) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const { reminderTime, reminderEnabled } = state;
  // Joins the parts of a card's label, in full width for every interface language but English.
  const comma = locale === 'en' ? ', ' : '，';
  // Null means that there is no reminder to set here. The switch then takes no taps and its hint
  // says why, but reminderEnabled itself is left as it is.
  const canRemind = learningReminder() !== null;
  return (
    <>
      <StepHeader title={t('onboarding.reminder.title')} subtitle={t('onboarding.reminder.lead')} />
      <View style={styles.slots}>
        {REMINDER_SLOTS.map(({ time, labelKey, moodKey, icon: SlotIcon, warm }) => {
          // Compares the raw time from the state; displayTime serves only for what is shown. A
          // time outside the slots leaves all cards unmarked, though the preview still shows it.
          const chosen = reminderTime === time;
          // The accent is kept for the chosen slot; the others are amber if warm and blue if not.
          const color = chosen ? colors.accent : colors[warm ? 'amber' : 'blue'];
          const label = t(labelKey);
          // In the settings this text begins with the name of the time, which here already stands above it.
          const mood = t(moodKey).split(' · ').at(-1) ?? '';
          // A text such as "Evening · Wind down" has become "Wind down" by now, and one without
          // the separator stays whole. The label then joins time, name and mood, so that one
          // string says all that the card shows.
          return (
            <ChoiceCard
              key={time}
              label={[`${displayTime(time)} ${label}`, mood].join(comma)}
              chosen={chosen}
              onPress={() => onChange({ reminderTime: time })}
              style={styles.slot}
            >
              <View style={styles.top}>
                <TintedBox color={color} size={34}>
                  <SlotIcon size={18} color={color} />
                </TintedBox>
                <Text style={[styles.time, { color: chosen ? colors.accentInk : colors.ink }]}>
                  {displayTime(time)}
                </Text>
              </View>
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                style={[styles.label, { color: colors.ink }]}
              >
                {label}
              </Text>
              <Text numberOfLines={2} style={[styles.mood, { color: colors.ink3 }]}>
                {mood}
              </Text>
            </ChoiceCard>
          );
        })}
      </View>
      <Tap
        role="switch"
        on={reminderEnabled}
        label={t('onboarding.tour.enableReminder')}
        disabled={!canRemind}
        haptic="selection"
        onPress={() => onChange({ reminderEnabled: !reminderEnabled })}
        style={[styles.row, glassCard(colors)]}
      >
        <TintedBox color={colors.amber} size={34}>
          <BellRing size={18} color={colors.amber} />
        </TintedBox>
        <View style={{ flex: 1 }}>
          <Text style={[styles.label, { color: colors.ink }]}>{t('onboarding.tour.enableReminder')}</Text>
          <Text style={[styles.mood, { color: colors.ink3 }]}>
            {t(canRemind ? 'onboarding.tour.enableReminderHint' : 'settings.reminderMissing')}
          </Text>
        </View>
        <AppSheetSwitch on={reminderEnabled} />
      </Tap>
      <NotificationPreview time={displayTime(reminderTime)} count={state.goal} isOn={reminderEnabled} />
    </>
  );
}

/**
 * The styles label and mood serve both the time cards and the switch row, so a change to them
 * shows in both.
 */
const styles = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  slot: { flexGrow: 1, flexBasis: '45%', padding: 13 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  time: { fontSize: 22, fontFamily: fonts.latinBold },
  label: { fontSize: 14, fontFamily: fonts.uiBold },
  mood: { fontSize: 12, lineHeight: 17, marginTop: 2, fontFamily: fonts.ui },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 13 },
});
