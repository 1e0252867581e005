import { StyleSheet } from 'react-native';
import { studyWeekDates } from '../../../core/time/studyClock';
import { useUiLocale } from '../../../i18n/uiLocale';
import { sheetPalette, useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryStyles } from '../library/LibraryCard';
import { planDate, weekdayKey } from './planDates';

interface Props {
  studyDay: string;
  onOpenDay(day: string): void;
  opensOtherDays: boolean;
}

/** Monday to Sunday; a day opens its words. */
export function WeekStrip({ studyDay, onOpenDay, opensOtherDays }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { card, line } = useSheetColors();
  return studyWeekDates(studyDay).map((day) => {
    const isToday = day === studyDay;
    const key = weekdayKey(day);
    const weekday = key ? t(key) : '';
    const date = planDate(day)?.getDate();
    const fill = isToday ? sheetPalette.sage : card;
    return (
      <Tap
        key={day}
        label={`${weekday} ${date}`}
        current={isToday}
        disabled={!isToday && !opensOtherDays}
        onPress={() => onOpenDay(day)}
        style={[styles.day, { backgroundColor: fill, borderColor: isToday ? fill : line }]}
        pressedStyle={{ opacity: 0.75 }}
      >
        <Text
          style={[
            styles.weekday,
            isToday ? { color: sheetPalette.cream, opacity: 0.8 } : { color: colors.ink3 },
          ]}
        >
          {weekday}
        </Text>
        <Text
          style={[styles.date, libraryStyles.number, { color: isToday ? sheetPalette.cream : colors.ink }]}
        >
          {date}
        </Text>
      </Tap>
    );
  });
}

const styles = StyleSheet.create({
  day: {
    flex: 1,
    minWidth: 0,
    height: 56,
    borderRadius: 13,
    borderWidth: hairline,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
  },
  weekday: { fontSize: 10.5, lineHeight: 15 },
  date: { fontSize: 15, lineHeight: 20 },
});
