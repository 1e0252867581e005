import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** Tints the ground of the card. */
  tintColor?: string;
  strong?: boolean;
  cornerRadius?: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

export function StableCard(props: Props) {
  const { tintColor, strong = false, cornerRadius = radius.card, style, children } = props;
  const { colors } = useAppTheme();
  const ground = {
    borderRadius: cornerRadius,
    borderColor: colors.line,
    backgroundColor: strong ? colors.paper : colors.surface,
  };
  const wash = tintColor && { backgroundColor: tint(tintColor, strong ? '1a' : '12') };
  return (
    <View onLayout={props.onLayout} style={[styles.card, ground, style]}>
      {wash && <View style={[StyleSheet.absoluteFill, styles.wash, wash]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 0.6, overflow: 'hidden' },
  wash: { pointerEvents: 'none' },
});
