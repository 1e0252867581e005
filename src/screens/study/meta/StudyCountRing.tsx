import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  tint: string;
  current: number;
  total: number;
}

const SIDE = 13;
const RADIUS = 5.3;
const ROUND = 2 * Math.PI * RADIUS;
const circle = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: 2.4, fill: 'none' };

/** "New 3 / 10", and the same as an arc. */
export const StudyCountRing = memo(function StudyCountRing({ label, tint, current, total }: Props) {
  const { colors } = useAppTheme();
  const filled = total > 0 ? (ROUND * current) / total : 0;
  return (
    <View style={styles.row}>
      <Text style={[styles.label, { color: colors.ink3 }]}>{label}</Text>
      <Text style={[styles.count, { color: colors.ink }]}>
        {current}
        <Text style={[styles.total, { color: colors.ink3 }]}>{` / ${total}`}</Text>
      </Text>
      <Svg width={SIDE} height={SIDE}>
        <Circle {...circle} stroke={colors.ink} strokeOpacity={0.12} />
        {filled > 0 && (
          <Circle
            {...circle}
            stroke={tint}
            strokeDasharray={`${filled} ${ROUND}`}
            transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
          />
        )}
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, pointerEvents: 'none' },
  label: { fontSize: 11, lineHeight: 16 },
  count: { fontSize: 12, lineHeight: 16, fontWeight: '700', fontVariant: ['tabular-nums'] },
  total: { fontSize: 12, fontWeight: '400', fontVariant: ['tabular-nums'] },
});
