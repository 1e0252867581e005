import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

/** The dashed cross through the middle of a pad. */
export function CentreCross({ color }: { color: string }) {
  const line = { stroke: color, strokeWidth: 1, strokeDasharray: '6 6' };
  return (
    <View style={[StyleSheet.absoluteFill, styles.untouched]}>
      <Svg width="100%" height="100%">
        <Line x1="50%" y1="0" x2="50%" y2="100%" {...line} />
        <Line x1="0" y1="50%" x2="100%" y2="50%" {...line} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ untouched: { pointerEvents: 'none' } });
