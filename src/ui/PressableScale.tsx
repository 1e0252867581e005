import { type ReactNode, useState } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { haptics } from '../core/device/haptics';
import { AnimatedPressable } from './AnimatedPressable';
import { usePressScale } from './motion';

export type PressHaptic = 'light' | 'medium' | 'heavy' | 'selection' | 'success' | 'warning' | 'error';

export interface PressableScaleProps {
  children?: ReactNode | ((state: { pressed: boolean }) => ReactNode);
  onPress?: (event: GestureResponderEvent) => void;
  onLongPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  pressedScale?: number;
  haptic?: PressHaptic;
  hitSlop?: number | Insets;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityState?: AccessibilityState;
  testID?: string;
}

function feel(kind: PressHaptic): void {
  if (kind === 'light' || kind === 'medium' || kind === 'heavy') haptics.impact(kind);
  else haptics[kind]();
}

/** Shrinks while it is held. */
export function PressableScale(props: PressableScaleProps) {
  const { children, onPress, disabled = false, style, pressedScale, haptic, ...rest } = props;
  const { scale, onPressIn, onPressOut } = usePressScale(pressedScale);
  const [pressed, setPressed] = useState(false);
  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      onPressIn={() => {
        setPressed(true);
        onPressIn();
      }}
      onPressOut={() => {
        setPressed(false);
        onPressOut();
      }}
      onPress={(event) => {
        if (haptic) feel(haptic);
        onPress?.(event);
      }}
      style={{ ...StyleSheet.flatten(style), transform: [{ scale }] }}
    >
      {typeof children === 'function' ? children({ pressed }) : children}
    </AnimatedPressable>
  );
}
