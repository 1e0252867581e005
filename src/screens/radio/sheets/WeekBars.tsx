import { StyleSheet, View } from 'react-native';
import { useLocalDay } from '../../../core/time/useLocalDay';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { alpha, CREAM, GOLD, useNightMode } from '../device/palette';
import { CHECK_IN_MINUTES, type RadioListeningStats } from '../rules/listeningStats';

const TRACK = 64;
const LEAST = 6;
const DAYS = [
  'radio.mon',
  'radio.tue',
  'radio.wed',
  'radio.thu',
  'radio.fri',
  'radio.sat',
  'radio.sun',
] as const;

export function WeekBars({ week }: Pick<RadioListeningStats, 'week'>) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const night = useNightMode();
  const today = useLocalDay();
  const most = Math.max(CHECK_IN_MINUTES, ...week.map(({ minutes }) => minutes));
  const colorOf = (minutes: number) => {
    if (minutes === 0) return night ? '#3A352E' : '#E2DED5';
    return minutes >= CHECK_IN_MINUTES ? GOLD : alpha(GOLD, 0.4);
  };
  return (
    <View style={styles.week}>
      {week.map(({ date, minutes }, i) => {
        const day = t(DAYS[i] ?? 'radio.mon');
        const isToday = date === today;
        return (
          <View
            key={date}
            role="img"
            aria-label={t('radio.dayMinutes', { day, count: minutes })}
            style={styles.day}
          >
            <Text style={[styles.minutes, { color: colors.ink2 }]}>{minutes || ' '}</Text>
            <View style={styles.track}>
              <View
                style={[
                  styles.bar,
                  {
                    height: Math.max(LEAST, (TRACK * minutes) / most),
                    backgroundColor: colorOf(minutes),
                  },
                ]}
              />
            </View>
            <View style={[styles.name, isToday && { backgroundColor: '#2F4A3C' }]}>
              <Text style={[styles.label, { color: isToday ? CREAM : colors.ink3 }]}>{day}</Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'space-between' },
  day: { flex: 1, alignItems: 'center', gap: 4 },
  minutes: { fontFamily: fonts.latinBold, fontSize: 10.5, lineHeight: 14 },
  track: { height: TRACK, justifyContent: 'flex-end' },
  bar: { width: 16, borderRadius: 5 },
  name: { minWidth: 26, borderRadius: 9, paddingHorizontal: 4, alignItems: 'center' },
  label: { fontSize: 11, lineHeight: 18, fontWeight: '700' },
});
