/*
 * Runs one value up and down without end; `duration` is the time for one way, so 2000 makes a
 * breath of four seconds.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';

/** Swings slowly between 0 and 1; stays at 0 when nothing may move. */
export function useBreath(duration: number, still: boolean): Animated.Value {
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (still) return;
    const swing = (toValue: number) =>
      Animated.timing(breath, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: NATIVE_DRIVER,
      });
    const run = Animated.loop(Animated.sequence([swing(1), swing(0)]));
    run.start();
    return () => {
      run.stop();
      // Stopping leaves the value where it was, so without this a seal caught midway would stay
      // enlarged once `still` turns true.
      breath.setValue(0);
    };
  }, [breath, duration, still]);
  return breath;
}
