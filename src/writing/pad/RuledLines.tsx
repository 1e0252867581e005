import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const EDGE = 16;

/** One faint dashed line at half the pad's height. */
export function DashedMidLine() {
  const { colors } = useAppTheme();
  return (
    <View style={styles.lines}>
      <Svg width="100%" height="100%">
        <Line
          x1="0"
          x2="100%"
          y1="50%"
          y2="50%"
          stroke={colors.inkFaint}
          strokeOpacity={0.4}
          strokeWidth={1}
          strokeDasharray="4 4"
        />
      </Svg>
    </View>
  );
}

/** The middle and the base line; marks above and below the letters need the room around them. */
export function ThaiRuledLines({ height, fontSize }: { height: number; fontSize: number }) {
  const { colors } = useAppTheme();
  if (height === 0) return null;
  const band = Math.min(height - 16, fontSize * 1.75);
  const base = { top: (height - band) / 2 + band, backgroundColor: colors.inkFaint };
  return (
    <>
      <DashedMidLine />
      <View style={[styles.base, base]} />
    </>
  );
}

const styles = StyleSheet.create({
  lines: { position: 'absolute', top: 0, bottom: 0, left: EDGE, right: EDGE, pointerEvents: 'none' },
  base: { position: 'absolute', left: EDGE, right: EDGE, height: 1.5, opacity: 0.55, pointerEvents: 'none' },
});
