import { StyleSheet, View } from 'react-native';
import type { LibraryBookDetail } from '../../../../core/records/library';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { tint } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryCard, libraryStyles } from '../LibraryCard';
import { libraryDesign, useLibraryDesign } from '../libraryDesign';
import { weekdayLabel } from '../reviewDates';

const TALLEST = 64;

interface Props {
  detail: LibraryBookDetail;
  onReview(): void;
}

/** How many words are due today and on the days to come. */
export function ReviewCard({ detail: { dueToday, overdue, forecast }, onReview }: Props) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const { accent, accentDeep } = useLibraryDesign();
  const most = Math.max(1, ...forecast.map(({ count }) => count));
  return (
    <LibraryCard>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={[libraryStyles.cardTitle, { color: colors.ink }]}>{t('library.reviewPlan')}</Text>
          <Text style={[styles.small, { color: colors.ink3 }]}>
            {t('library.dueToday', { count: dueToday, overdue })}
          </Text>
        </View>
        <Tap
          disabled={dueToday === 0}
          room={6}
          onPress={onReview}
          style={[styles.pill, dueToday === 0 && { opacity: 0.45 }]}
        >
          <Text style={styles.pillText}>{t('library.goReview')}</Text>
        </Tap>
      </View>
      <View style={styles.chart}>
        {forecast.map(({ date, count }, i) => {
          const isToday = i === 0;
          return (
            <View key={date} style={styles.day}>
              <Text style={[styles.small, libraryStyles.number, { color: colors.ink2 }]}>{count}</Text>
              <View
                style={[
                  styles.bar,
                  {
                    height: Math.max(4, (TALLEST * count) / most),
                    backgroundColor: isToday ? accentDeep : tint(accent, '66'),
                  },
                ]}
              />
              <Text numberOfLines={1} style={[styles.small, { color: isToday ? colors.ink : colors.ink3 }]}>
                {isToday ? t('library.today') : weekdayLabel(date, locale)}
              </Text>
            </View>
          );
        })}
      </View>
    </LibraryCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  small: { fontSize: 11, lineHeight: 16 },
  pill: {
    borderRadius: 999,
    paddingHorizontal: 14,
    paddingVertical: 7,
    backgroundColor: libraryDesign.accentDeep,
  },
  pillText: { fontSize: 12.5, lineHeight: 18, fontWeight: '700', color: '#FFFFFF' },
  chart: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  day: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4 },
  bar: { width: '70%', maxWidth: 30, borderRadius: 5 },
});
