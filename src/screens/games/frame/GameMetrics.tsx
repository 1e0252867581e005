import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GameMetric } from './gameRecords';

export function GameMetrics({ metrics }: { metrics: GameMetric[] }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.bar, { backgroundColor: colors.surface, borderColor: colors.line }]}>
      {metrics.map(({ value, label, icon: Sign, tint }, i) => (
        <View
          key={label}
          accessible
          aria-label={`${label} ${value}`}
          role="img"
          style={[styles.segment, i > 0 && { borderLeftWidth: hairline, borderLeftColor: colors.line }]}
        >
          <View style={styles.figure}>
            <Sign size={14} strokeWidth={2.3} color={tint} />
            <Text style={[styles.value, { color: colors.ink }]}>{value}</Text>
          </View>
          <Text numberOfLines={1} style={[styles.label, { color: colors.ink3 }]}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginHorizontal: 14, flexDirection: 'row', borderRadius: 14, borderWidth: hairline, padding: 8 },
  segment: { flex: 1, alignItems: 'center', gap: 1 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  value: { fontSize: 15, lineHeight: 20, fontWeight: '800', fontVariant: ['tabular-nums'] },
  label: { fontSize: 10.5, lineHeight: 14 },
});
