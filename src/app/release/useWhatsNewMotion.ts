import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { RELEASE_SPRING } from './dialogKit';
import { ease, useCardEntry } from './useCardEntry';

/** The dialog's coming and going, and the change of its pages. */
export function useWhatsNewMotion(page: number) {
  const { dimming, card, reduced } = useCardEntry(150);
  const [content] = useState(() => new Animated.Value(1));
  const [icon] = useState(() => new Animated.Value(1));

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
    Animated.parallel([ease(dimming, 0, duration), ease(card, 0, duration)]).start(onGone);
  }
  return { dimming, card, content, icon, leave };
}
