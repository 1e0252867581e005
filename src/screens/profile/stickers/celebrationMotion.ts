import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useReducedMotion } from '../../../ui/motion';

const DRIVER = { useNativeDriver: NATIVE_DRIVER };

/** The page darkens while the old sticker goes, the new one springs in, then the words rise. */
export function useCelebrationMotion() {
  const still = useReducedMotion();
  const [motion] = useState(() => ({
    page: new Animated.Value(0),
    old: new Animated.Value(0),
    fresh: new Animated.Value(0),
    words: new Animated.Value(0),
  }));

  useEffect(() => {
    const { page, old, fresh, words } = motion;
    if (still) {
      for (const part of [page, old, fresh, words]) part.setValue(1);
      return;
    }
    const entrance = Animated.parallel([
      Animated.timing(page, { toValue: 1, duration: 300, ...DRIVER }),
      Animated.sequence([
        Animated.delay(100),
        Animated.timing(old, { toValue: 1, duration: 500, ...DRIVER }),
        Animated.spring(fresh, { toValue: 1, friction: 5, tension: 90, ...DRIVER }),
        Animated.timing(words, { toValue: 1, duration: 500, ...DRIVER }),
      ]),
    ]);
    entrance.start();
    return () => entrance.stop();
  }, [motion, still]);

  const between = (part: Animated.Value, from: number | string, to: number | string) =>
    part.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] });
  return {
    page: { opacity: motion.page },
    old: {
      opacity: between(motion.old, 1, 0),
      transform: [{ translateY: between(motion.old, 0, 40) }, { scale: between(motion.old, 1, 0.4) }],
    },
    fresh: springIn(motion.fresh),
    words: { opacity: motion.words, transform: [{ translateY: between(motion.words, 12, 0) }] },
  };
}

/** Grows and turns from half its size into its place. */
export const springIn = (progress: Animated.Value) => ({
  opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' }),
  transform: [
    { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] }) },
    { rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ['-16deg', '0deg'] }) },
  ],
});
