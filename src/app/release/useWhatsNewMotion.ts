import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { useReducedMotion } from '../../ui/motion';
import { RELEASE_SPRING } from './dialogKit';

const ease = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.out(Easing.ease),
    useNativeDriver: NATIVE_DRIVER,
  });

/** The dialog's coming and going, and the change of its pages. */
export function useWhatsNewMotion(page: number) {
  const reduced = useReducedMotion();
  const [scrim] = useState(() => new Animated.Value(0));
  const [card] = useState(() => new Animated.Value(0));
  const [content] = useState(() => new Animated.Value(1));
  const [icon] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (reduced) {
      scrim.setValue(1);
      card.setValue(1);
      return;
    }
    const entry = Animated.parallel([
      ease(scrim, 1, 450),
      Animated.spring(card, { ...RELEASE_SPRING, delay: 150 }),
    ]);
    entry.start();
    return () => entry.stop();
  }, [reduced, scrim, card]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page shown plays the motion once
  useEffect(() => {
    if (reduced) return;
    content.setValue(0);
    icon.setValue(0);
    const turn = Animated.parallel([
      ease(content, 1, 350),
      Animated.spring(icon, { ...RELEASE_SPRING, damping: 9, stiffness: 170, delay: 200 }),
    ]);
    turn.start();
    return () => {
      turn.stop();
      content.setValue(1);
      icon.setValue(1);
    };
  }, [page, reduced, content, icon]);

  function leave(onGone: () => void): void {
    const duration = reduced ? 0 : 220;
    Animated.parallel([ease(scrim, 0, duration), ease(card, 0, duration)]).start(onGone);
  }
  return { scrim, card, content, icon, leave };
}
