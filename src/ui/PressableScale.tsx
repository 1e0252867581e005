import { StyleSheet } from 'react-native';
import { AnimatedTap } from './AnimatedTap';
import { usePressScale } from './motion';
import type { TapProps } from './Tap';

export interface PressableScaleProps extends Omit<TapProps, 'label' | 'hint' | 'pressedStyle' | 'ref'> {
  pressedScale?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Shrinks while it is held. */
export function PressableScale(props: PressableScaleProps) {
  const { accessibilityLabel, accessibilityHint, pressedScale, style, ...rest } = props;
  const { scale, ...pressing } = usePressScale(pressedScale);
  return (
    <AnimatedTap
      {...rest}
      {...pressing}
      label={accessibilityLabel}
      hint={accessibilityHint}
      pressedStyle={null}
      style={{ ...StyleSheet.flatten(style), transform: [{ scale }] }}
    />
  );
}
