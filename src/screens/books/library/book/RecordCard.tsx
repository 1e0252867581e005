import { StyleSheet, View } from 'react-native';
import type { LibraryBookDetail } from '../../../../core/records/library';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { tint } from '../../../../ui/styleHelpers';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryCard, libraryStyles } from '../LibraryCard';
import { useLibraryDesign } from '../libraryDesign';

const TALLEST = 60;

/** What was learned and reviewed in the last two weeks. */
export function RecordCard({ detail }: { detail: LibraryBookDetail }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accentDeep, amber, nested } = useLibraryDesign();
  const reviewed = tint(amber, 'B3');
  const most = Math.max(1, ...detail.record.map((day) => day.new + day.review));
  const stats = [
    { label: t('library.stat.days'), value: detail.studyDays },
    {
      label: t('library.stat.avgTime'),
      value: t('library.minutes', { count: Math.round(detail.avgDailySeconds / 60) }),
    },
    { label: t('library.stat.accuracy'), value: `${detail.accuracyPercent}%` },
    { label: t('library.stat.avgReviews'), value: detail.avgReviews.toFixed(1) },
  ];
  return (
    <LibraryCard>
      <View style={styles.head}>
        <Text style={[libraryStyles.cardTitle, styles.title, { color: colors.ink }]}>
          {t('library.record')}
        </Text>
        <Swatch color={accentDeep} label={t('library.record.new')} />
        <Swatch color={reviewed} label={t('library.record.review')} />
      </View>
      <View style={styles.chart}>
        {detail.record.map((day) => (
          <View key={day.date} style={styles.day}>
            <View style={{ height: (TALLEST * day.review) / most, backgroundColor: reviewed }} />
            <View style={{ height: (TALLEST * day.new) / most, backgroundColor: accentDeep }} />
            <View style={{ height: 2, backgroundColor: nested }} />
          </View>
        ))}
      </View>
      <View style={styles.stats}>
        {stats.map(({ label, value }) => (
          <View key={label} style={styles.stat}>
            <Text numberOfLines={1} style={[styles.value, libraryStyles.number, { color: colors.ink }]}>
              {value}
            </Text>
            <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </LibraryCard>
  );
}

function Swatch({ color, label }: { color: string; label: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.swatch}>
      <View style={[styles.square, { backgroundColor: color }]} />
      <Text style={[styles.small, { color: colors.ink3 }]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0 },
  swatch: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  square: { width: 8, height: 8, borderRadius: 2 },
  chart: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, height: TALLEST + 2 },
  day: { flex: 1, borderTopLeftRadius: 3, borderTopRightRadius: 3, overflow: 'hidden' },
  stats: { flexDirection: 'row', gap: 8 },
  stat: { flex: 1, minWidth: 0 },
  value: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 10.5, lineHeight: 15 },
});
