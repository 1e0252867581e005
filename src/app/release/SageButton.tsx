import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Tap } from '../../ui/Tap';
import { MeasuredGradient } from './dialogKit';

const SAGE = [
  { at: 0, color: '#708780' },
  { at: 1, color: '#4E655E' },
];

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
      <MeasuredGradient stops={SAGE} />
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
    boxShadow: '0px 8px 16px rgba(78,101,94,0.32)',
  },
  pressed: { opacity: 0.88 },
});
