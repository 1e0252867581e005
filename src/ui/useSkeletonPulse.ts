/*
 * Fades a value between 1 and 0.45 and back, 650 ms each way, for as long as the component is
 * mounted.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';
import { NATIVE_DRIVER } from '../platform/animation';

const SPEED = { duration: 650, useNativeDriver: NATIVE_DRIVER };

/** The opacity of a loading placeholder; it stands still for learners who want less motion. */
export function useSkeletonPulse(): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const pulse = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { toValue: 0.45, ...SPEED }),
        Animated.timing(opacity, { toValue: 1, ...SPEED }),
      ]),
    );
    // The answer about reduced motion may come after the unmount; without this flag it would start
    // a loop that nothing stops.
    let wanted = true;
    AccessibilityInfo.isReduceMotionEnabled().then(
      (still) => {
        if (wanted && !still) pulse.start();
      },
      () => {},
    );
    return () => {
      wanted = false;
      pulse.stop();
    };
  }, [opacity]);
  return opacity;
}
