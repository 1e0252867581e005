import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGrowthSage } from '../kit/growthSage';
import { type ReportBar, selectedBar } from './reportBars';

const TALLEST = 82;

/** The words of each day; a tap shows the number of one. A new period mounts a new chart. */
export function ReportChart({ bars }: { bars: ReportBar[] }) {
  const { colors, fonts } = useAppTheme();
  const { sage } = useGrowthSage();
  const [tapped, setTapped] = useState<string>();
  const selected = selectedBar(bars, tapped);
  const peak = Math.max(1, ...bars.map(({ value }) => value));
  const isDense = bars.length > 12;
  const gap = { gap: isDense ? 2 : 8 };
  return (
    <View style={styles.chart}>
      <View style={[styles.bars, gap]}>
        {bars.map(({ key, value }) => {
          const isOn = key === selected;
          const fill = value === 0 ? tint(colors.ink, '0F') : isOn ? sage : tint(sage, '47');
          return (
            <Tap
              key={key}
              label={`${key} ${value}`}
              on={isOn}
              room={0}
              onPress={() => setTapped(key)}
              style={styles.slot}
            >
              {isOn && (
                <Text style={[styles.value, { fontFamily: fonts.groteskBold, color: colors.ink }]}>
                  {value}
                </Text>
              )}
              <View
                style={{
                  width: '100%',
                  maxWidth: isDense ? undefined : 26,
                  height: value === 0 ? 4 : Math.max(8, (value / peak) * TALLEST),
                  borderRadius: isDense ? 2 : 6,
                  backgroundColor: fill,
                }}
              />
            </Tap>
          );
        })}
      </View>
      <View style={[styles.labels, gap]}>
        {bars.map(({ key, label }) => (
          <View key={key} style={styles.label}>
            <Text
              style={[
                styles.labelText,
                key === selected ? { color: colors.ink, fontWeight: '700' } : { color: colors.inkFaint },
              ]}
            >
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 6 },
  bars: { flexDirection: 'row' },
  slot: { flex: 1, minWidth: 0, height: 112, alignItems: 'center', justifyContent: 'flex-end' },
  // Wider than a day's column, so that the number can reach over its neighbours. A limit of lines would cut it off.
  value: {
    width: 48,
    marginHorizontal: -20,
    marginBottom: 4,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
  },
  labels: { flexDirection: 'row' },
  label: { flex: 1, minWidth: 0, alignItems: 'center' },
  labelText: { width: 28, marginHorizontal: -10, fontSize: 10, lineHeight: 14, textAlign: 'center' },
});
