import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { tint as washed } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';

const SIDE = 78;
const RADIUS = 34;
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: 5 };

interface Props {
  /** A whole percentage; what lies outside of 0 to 100 is cut off. */
  accuracy: number | null;
  color: string;
}

export function AccuracyRing({ accuracy, color }: Props) {
  const percent = Math.min(100, Math.max(0, accuracy ?? 0));
  return (
    <View style={styles.ring}>
      <Svg width={SIDE} height={SIDE} style={styles.drawing} aria-hidden>
        <Circle {...RING} fill={washed(color, '21')} stroke={washed(color, '2e')} />
        {percent > 0 && (
          <Circle
            {...RING}
            fill="none"
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[(LENGTH * percent) / 100, LENGTH]}
          />
        )}
      </Svg>
      <Text style={[styles.percent, { color }]}>
        {accuracy === null ? '–' : percent}
        {accuracy !== null && <Text style={styles.sign}>%</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  // The arc begins at the top.
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  percent: { fontSize: 23, fontWeight: '800', fontVariant: ['tabular-nums'] },
  sign: { fontSize: 12, fontWeight: '700' },
});
