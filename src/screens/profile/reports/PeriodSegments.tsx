import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { ReportPeriod } from './useReportSummary';

export const PROGRESS_PERIODS = [
  { key: 'week', short: 'profile.weekShort', name: 'profile.thisWeek', spoken: 'profile.thisWeekA11y' },
  { key: 'month', short: 'profile.monthShort', name: 'profile.thisMonth', spoken: 'profile.thisMonthA11y' },
  { key: 'year', short: 'profile.yearShort', name: 'profile.thisYear', spoken: 'profile.thisYearA11y' },
] as const;

interface Props {
  value: ReportPeriod;
  onChange(period: ReportPeriod): void;
}

export function PeriodSegments({ value, onChange }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  return (
    <View
      style={[styles.track, { backgroundColor: isDark ? 'rgba(255,255,255,0.08)' : 'rgba(33,29,25,0.07)' }]}
    >
      {PROGRESS_PERIODS.map(({ key, short, spoken }) => {
        const isOn = key === value;
        return (
          <Tap
            key={key}
            label={t(spoken)}
            on={isOn}
            haptic="selection"
            room={{ top: 7, bottom: 7 }}
            onPress={() => onChange(key)}
            style={[
              styles.segment,
              isOn && {
                backgroundColor: isDark ? colors.paper : '#FFFFFF',
                boxShadow: '0px 1px 4px rgba(29,26,21,0.12)',
              },
            ]}
          >
            <Text
              style={[
                styles.text,
                { color: isOn ? colors.ink : colors.ink3, fontWeight: isOn ? '800' : '500' },
              ]}
            >
              {t(short)}
            </Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: 16, padding: 2 },
  segment: {
    minWidth: 34,
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 12, lineHeight: 17 },
});
