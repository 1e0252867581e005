import { StyleSheet } from 'react-native';
import Svg, { G, Line, Rect } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** The square of 100 that characters are drawn in, with some room around it. */
export const FOCUS_VIEW = '-3 -3 106 106';

export function FocusGrid() {
  const { colors } = useAppTheme();
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox={FOCUS_VIEW}>
      <G fill="none" stroke={colors.accent} strokeWidth={0.6}>
        <Rect width={100} height={100} rx={3} strokeOpacity={0.55} />
        <G strokeOpacity={0.4} strokeDasharray="2.5 2.5">
          <Line x1={50} y1={0} x2={50} y2={100} />
          <Line x1={0} y1={50} x2={100} y2={50} />
        </G>
        <G strokeOpacity={0.22} strokeDasharray="2 3">
          <Line x1={0} y1={0} x2={100} y2={100} />
          <Line x1={100} y1={0} x2={0} y2={100} />
        </G>
      </G>
    </Svg>
  );
}
