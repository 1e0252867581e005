import { StyleSheet, View } from 'react-native';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGrowthSage } from './growthSage';

interface Chip {
  value: string | number;
  /** Names the chip within its row. */
  label: string;
}

/** A figure on a card of its own; several share a row. */
export function ProfileMetricChip({ value, label }: Chip) {
  const { colors, fonts } = useAppTheme();
  return (
    <View
      style={[
        styles.chip,
        styles.card,
        contentCardShadow(),
        { backgroundColor: colors.paper, borderColor: colors.line },
      ]}
    >
      <Text numberOfLines={1} style={[styles.metric, { fontFamily: fonts.groteskBold, color: colors.ink }]}>
        {value}
      </Text>
      <Text numberOfLines={1} style={[styles.metricLabel, { color: colors.ink3 }]}>
        {label}
      </Text>
    </View>
  );
}

/** A row of figures inside a card. */
export function ProfileEmbeddedChips({ items }: { items: Chip[] }) {
  const { colors, fonts } = useAppTheme();
  const { chip } = useGrowthSage();
  return (
    <View style={styles.row}>
      {items.map(({ value, label }) => (
        <View key={label} style={[styles.chip, { backgroundColor: chip }]}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.65}
            style={[styles.value, { fontFamily: fonts.groteskBold, color: colors.ink }]}
          >
            {value}
          </Text>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.72}
            style={[styles.label, { color: colors.ink3 }]}
          >
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  chip: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    // Narrow phones have three chips in a row, whose labels would shrink more.
    paddingHorizontal: 4,
    borderRadius: 14,
  },
  card: { borderWidth: hairline },
  metric: { fontSize: 15, lineHeight: 20, fontWeight: '800' },
  metricLabel: { fontSize: 9, lineHeight: 13, fontWeight: '600' },
  value: { maxWidth: '100%', fontSize: 16, lineHeight: 21, fontVariant: ['tabular-nums'] },
  label: { maxWidth: '100%', fontSize: 10, lineHeight: 14 },
});
