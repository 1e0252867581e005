import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { rowPressedFill } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryStyles } from '../library/LibraryCard';
import { longWeekdayKey, planDate } from './planDates';
import type { PlanFigures } from './planFigures';

interface Props {
  days: PlanFigures['upcoming'];
  /** Without it the days cannot be opened. */
  onOpenDay?(day: string): void;
}

export function UpcomingDays({ days, onOpenDay }: Props) {
  return (
    <AppSheetCardGroup>
      {days.map((day, i) => (
        <View key={day.date}>
          {i > 0 && <AppSheetRowDivider leading={68} />}
          <DayRow day={day} onPress={onOpenDay && (() => onOpenDay(day.date))} />
        </View>
      ))}
    </AppSheetCardGroup>
  );
}

interface RowProps {
  day: Props['days'][number];
  onPress?(): void;
}

function DayRow({ day: { date, newWordCount: newCount, reviewCount }, onPress }: RowProps) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const parsed = planDate(date);
  const key = longWeekdayKey(date);
  const weekday = key ? t(key) : '—';
  const count = t('study.wordCountN', { count: newCount + reviewCount });
  return (
    <Tap
      role={onPress ? 'button' : 'none'}
      label={`${weekday} ${count}`}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
      pressedStyle={rowPressedFill(isDark)}
    >
      <Text numberOfLines={1} style={[styles.date, libraryStyles.number, { color: colors.ink2 }]}>
        {parsed ? `${parsed.getMonth() + 1}.${parsed.getDate()}` : date.slice(-5)}
      </Text>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
          {`${weekday} · ${count}`}
        </Text>
        <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          {t('study.newReviewCounts', { newCount, reviewCount })}
        </Text>
      </View>
      {onPress && <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2.4} />}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 14 },
  date: { width: 42, fontSize: 13, lineHeight: 18 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  small: { fontSize: 11.5, lineHeight: 16 },
});
