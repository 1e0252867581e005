import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  size: number;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A disc in the accent color, lighter at its top. */
export function GradCircle({ size, children, style }: Props) {
  const { colors } = useAppTheme();
  const id = useId();
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Svg width={size} height={size} style={[StyleSheet.absoluteFill, styles.fill]}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors.accentGradA} />
            <Stop offset="1" stopColor={colors.accentGradB} />
          </LinearGradient>
        </Defs>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { pointerEvents: 'none', zIndex: -1 },
});
