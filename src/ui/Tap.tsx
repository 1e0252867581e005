import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { haptics } from '../core/device/haptics';

export interface TapProps {
  /** What a screen reader says. */
  label: string;
  onPress(): void;
  /** One of several: a tab is selected, the others are checked. Everything else is a button. */
  choice?: { as: 'tab' | 'radio' | 'checkbox'; chosen: boolean };
  /** For what opens and closes something below it. */
  expanded?: boolean;
  disabled?: boolean;
  /** It works on the last press, and takes no other. */
  busy?: boolean;
  /** By how much touches beside it count: a finger needs 44 from edge to edge. */
  room?: number;
  /** The tick that a finger feels. */
  haptic?: boolean;
  pressedStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PRESSED: ViewStyle = { opacity: 0.82 };

/** Whatever can be tapped. Buttons, cards and rows are looks of it. */
export function Tap({
  label,
  onPress,
  choice,
  expanded,
  disabled = false,
  busy = false,
  room,
  haptic = false,
  pressedStyle = PRESSED,
  style,
  children,
}: TapProps) {
  const off = disabled || busy;
  return (
    <Pressable
      role={choice?.as ?? 'button'}
      aria-label={label}
      aria-selected={choice?.as === 'tab' ? choice.chosen : undefined}
      aria-checked={choice && choice.as !== 'tab' ? choice.chosen : undefined}
      aria-expanded={expanded}
      aria-disabled={off || undefined}
      aria-busy={busy || undefined}
      disabled={off}
      hitSlop={room}
      onPress={() => {
        if (haptic) haptics.selection();
        onPress();
      }}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {children}
    </Pressable>
  );
}
