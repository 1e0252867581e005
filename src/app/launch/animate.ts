import { Animated, type EasingFunction } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';

interface Run {
  to: number;
  duration: number;
  delay?: number;
  easing?: EasingFunction;
  /** Colours, widths and drawings change in script. */
  inScript?: boolean;
}

export const timed = (value: Animated.Value, { to, duration, delay, easing, inScript }: Run) =>
  Animated.timing(value, {
    toValue: to,
    duration,
    delay,
    easing,
    useNativeDriver: !inScript && NATIVE_DRIVER,
  });
