import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { useReducedMotion } from '../../ui/motion';
import { useAuthTheme } from '../kit/useAuthTheme';

/** Stands where the number will be. */
export function NumberShimmer() {
  const { isDark } = useAuthTheme();
  const reduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (reduced) return opacity.setValue(0.7);
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 720, useNativeDriver: NATIVE_DRIVER });
    const breath = Animated.loop(Animated.sequence([to(0.45), to(1)]));
    breath.start();
    return () => breath.stop();
  }, [reduced, opacity]);
  const backgroundColor = isDark ? 'rgba(255,255,255,0.10)' : '#F2F0EB';
  return <Animated.View style={{ width: '72%', height: 18, borderRadius: 6, backgroundColor, opacity }} />;
}
