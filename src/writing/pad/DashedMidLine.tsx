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

const styles = StyleSheet.create({
  lines: { position: 'absolute', top: 0, bottom: 0, left: EDGE, right: EDGE, pointerEvents: 'none' },
});
