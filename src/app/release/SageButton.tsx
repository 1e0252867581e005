import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Tap } from '../../ui/Tap';
import { primaryShadow, SageGradientFill } from './dialogKit';

interface Props {
  height: number;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The main button of everything that speaks of releases. */
export function SageButton({ height, disabled, onPress, style, children }: Props) {
  return (
    <Tap
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { height, borderRadius: height / 2 }, style]}
      pressedStyle={styles.pressed}
    >
      <SageGradientFill />
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    overflow: 'hidden',
    boxShadow: primaryShadow,
  },
  pressed: { opacity: 0.88 },
});
