/*
 * Waits for the delay, then lets a single value spring from 0 to 1 and derives both the opacity
 * and the scale from it.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';

interface Spring {
  delay: number;
  damping: number;
  stiffness: number;
  /** In place from the beginning, without movement. */
  still: boolean;
}

/** Springs into place, a little too large before it settles. */
export function useSpringIn({ delay, damping, stiffness, still }: Spring) {
  // Kept from the first drawing, so a later change of the setting neither starts nor stops the
  // spring.
  const [isStill] = useState(still);
  const [value] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    if (isStill) return;
    const spring = { toValue: 1, damping, stiffness, mass: 1, useNativeDriver: NATIVE_DRIVER };
    const run = Animated.sequence([Animated.delay(delay), Animated.spring(value, spring)]);
    run.start();
    return () => run.stop();
  }, [value, isStill, delay, damping, stiffness]);
  // Only the opacity is clamped. When the value overshoots to 1.1, the opacity stays at 1 while
  // the scale reaches 1.04, and this makes the bounce visible.
  return {
    opacity: value.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' }),
    scale: value.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] }),
  };
}
