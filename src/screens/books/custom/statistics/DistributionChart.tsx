import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ChartColumn } from '../../../../ui/icons';
import { Num } from '../../../../ui/Num';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryProgress } from '../../library/LibraryMeters';
import { type Chart, chartRows } from './estimates';

/** Shares of a book's words as bars. */
export function DistributionChart({ chart, words }: { chart: Chart; words: number }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <AppSettingGroup style={styles.card}>
      <View style={styles.line}>
        <ChartColumn color={colors.accentInk} size={16} strokeWidth={2.2} />
        <Text role="heading" style={[styles.title, { color: colors.ink }]}>
          {t(chart.title)}
        </Text>
      </View>
      {chartRows(chart, words).map(({ label, values, figures, length }) => {
        const name = t(label, values);
        return (
          <View key={name} style={styles.item}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={[styles.label, { color: colors.ink2 }]}>
                {name}
              </Text>
              <Num style={[styles.figures, { color: colors.ink3 }]}>{figures}</Num>
            </View>
            <LibraryProgress percent={length} color={colors.accent} />
          </View>
        );
      })}
    </AppSettingGroup>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  item: { gap: 6 },
  label: { flex: 1, fontSize: 12.5, lineHeight: 18 },
  figures: { fontSize: 12, lineHeight: 18 },
});
