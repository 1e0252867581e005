import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { haptics } from '../core/device/haptics';
import { AnimatedPressable } from './AnimatedPressable';
import { usePressScale } from './motion';
import { Text } from './Text';
import { hairline } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

export interface ButtonProps {
  label: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  tone?: 'primary' | 'neutral' | 'ghost';
}

export function Button({ label, onPress, loading = false, disabled = false, tone = 'primary' }: ButtonProps) {
  const { colors } = useAppTheme();
  const { scale, onPressIn, onPressOut } = usePressScale();
  const [held, setHeld] = useState(false);
  const off = disabled || loading;
  const pressed = held && !off;
  const look = {
    primary: {
      fill: pressed ? colors.accentInk : colors.accent,
      ink: colors.onAccent,
      busy: colors.onAccent,
    },
    neutral: { fill: pressed ? colors.line2 : colors.surfaceSoft, ink: colors.ink, busy: colors.ink },
    ghost: { fill: pressed ? colors.surfaceSoft : 'transparent', ink: colors.ink2, busy: colors.ink },
  }[tone];

  return (
    <AnimatedPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled: off, busy: loading }}
      disabled={off}
      onPressIn={() => {
        setHeld(true);
        onPressIn();
      }}
      onPressOut={() => {
        setHeld(false);
        onPressOut();
      }}
      onPress={() => {
        if (tone === 'primary') haptics.impact('light');
        onPress?.();
      }}
      style={[
        styles.button,
        { backgroundColor: look.fill, opacity: off ? 0.45 : 1, transform: [{ scale }] },
        tone === 'ghost' && { borderWidth: hairline, borderColor: colors.line },
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={look.busy} />
      ) : (
        <Text style={[styles.label, { color: look.ink }]}>{label}</Text>
      )}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    borderRadius: 14,
    paddingHorizontal: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 15, fontWeight: '700', letterSpacing: 0.2, textAlign: 'center' },
});
