import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';

interface Run {
  duration?: number;
  delay?: number;
  easing?: EasingFunction;
  /** A change of this starts the run again. */
  again?: unknown;
  /** If this is true on mounting, the value is 1 from the beginning. */
  still?: boolean;
  /** For widths and drawings, which the native side cannot animate. */
  inScript?: boolean;
}

/** A value that runs from 0 to 1 once its place is drawn. */
export function useRun({ duration = 450, delay, easing, again, still = false, inScript = false }: Run = {}) {
  const [isStill] = useState(still);
  const [value] = useState(() => new Animated.Value(isStill ? 1 : 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only `again` starts it anew
  useEffect(() => {
    if (isStill) return;
    value.setValue(0);
    const run = Animated.timing(value, {
      toValue: 1,
      duration,
      delay,
      easing,
      useNativeDriver: !inScript && NATIVE_DRIVER,
    });
    run.start();
    return () => run.stop();
  }, [value, isStill, again]);
  return value;
}

/** Maps the run to a way from one number to another, without going past its end. */
export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });
