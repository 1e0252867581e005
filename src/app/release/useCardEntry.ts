import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { useReducedMotion } from '../../ui/motion';
import { RELEASE_SPRING } from './dialogKit';

export const ease = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.out(Easing.ease),
    useNativeDriver: NATIVE_DRIVER,
  });

/** Dims the screens, and brings the card up a moment later. */
export function useCardEntry(delay: number) {
  const reduced = useReducedMotion();
  const [dimming] = useState(() => new Animated.Value(0));
  const [card] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (reduced) {
      dimming.setValue(1);
      card.setValue(1);
      return;
    }
    const entry = Animated.parallel([
      ease(dimming, 1, 450),
      Animated.spring(card, { ...RELEASE_SPRING, delay }),
    ]);
    entry.start();
    return () => entry.stop();
  }, [reduced, delay, dimming, card]);
  return { dimming, card, reduced };
}
