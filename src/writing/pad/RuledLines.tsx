import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const EDGE = 16;

/** One faint dashed line at half the pad's height. */
export function DashedMidLine({ height }: { height: number }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.lines, { height }]}>
      <Svg width="100%" height={height}>
        <Line
          x1="0"
          x2="100%"
          y1={height / 2}
          y2={height / 2}
          stroke={colors.inkFaint}
          strokeOpacity={0.4}
          strokeWidth={1}
          strokeDasharray="4 4"
        />
      </Svg>
    </View>
  );
}

export const KoreanRuledLines = ({ height }: { height: number }) =>
  height > 0 ? <DashedMidLine height={height} /> : null;

/** The middle and the base line; marks above and below the letters need the room around them. */
export function ThaiRuledLines({ height, fontSize }: { height: number; fontSize: number }) {
  const { colors } = useAppTheme();
  if (height === 0) return null;
  const band = Math.min(height - 16, fontSize * 1.75);
  const base = { top: (height - band) / 2 + band, backgroundColor: colors.inkFaint };
  return (
    <>
      <DashedMidLine height={height} />
      <View style={[styles.base, base]} />
    </>
  );
}

const styles = StyleSheet.create({
  lines: { position: 'absolute', top: 0, left: EDGE, right: EDGE, pointerEvents: 'none' },
  base: { position: 'absolute', left: EDGE, right: EDGE, height: 1.5, opacity: 0.55, pointerEvents: 'none' },
});
