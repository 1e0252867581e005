import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timed } from './animate';
import type { LaunchStage } from './launchStages';

const LATEST_RING = 2000;

/** The overlay's entrance and exit. Each value runs from 0, unseen, to 1, in place. */
export function useLaunchMotion(stage: LaunchStage, reduced: boolean, onEntered: () => void) {
  const [values] = useState(() => {
    const from = reduced ? 1 : 0;
    return {
      icon: new Animated.Value(from),
      brand: new Animated.Value(from),
      ring: new Animated.Value(from),
      status: new Animated.Value(from),
      backdrop: new Animated.Value(1),
      whole: new Animated.Value(1),
    };
  });
  const [brandIsShown, setBrandShown] = useState(reduced);
  const [isLate, setLate] = useState(reduced);
  const ringIsShown = reduced || isLate || (brandIsShown && stage !== 'restoring');
  const done = useRef(onEntered);
  useEffect(() => {
    done.current = onEntered;
  });

  useEffect(() => {
    if (reduced) {
      for (const value of [values.icon, values.brand, values.ring, values.status]) value.setValue(1);
      return;
    }
    const entrance = Animated.parallel([
      timed(values.icon, { to: 1, duration: 800, delay: 80, easing: Easing.bezier(0.2, 1.3, 0.4, 1) }),
      timed(values.brand, { to: 1, duration: 600, delay: 600, easing: Easing.bezier(0.2, 0.8, 0.2, 1) }),
    ]);
    entrance.start();
    const timers = [setTimeout(() => setBrandShown(true), 600), setTimeout(() => setLate(true), LATEST_RING)];
    return () => {
      entrance.stop();
      timers.forEach(clearTimeout);
    };
  }, [values, reduced]);

  useEffect(() => {
    if (!ringIsShown || reduced) return;
    const run = timed(values.ring, { to: 1, duration: 1000, easing: Easing.out(Easing.ease) });
    run.start();
    return () => run.stop();
  }, [values, ringIsShown, reduced]);

  const statusIsShown = ringIsShown && stage !== 'failed' && stage !== 'entering';
  useEffect(() => {
    const run = timed(values.status, {
      to: statusIsShown ? 1 : 0,
      duration: statusIsShown ? 1000 : 380,
      easing: Easing.out(Easing.ease),
    });
    run.start();
    return () => run.stop();
  }, [values, statusIsShown]);

  useEffect(() => {
    if (stage !== 'entering') return;
    const leave = Animated.parallel([
      timed(values.backdrop, { to: 0, duration: 500, delay: 150 }),
      timed(values.brand, { to: 0, duration: 500, delay: 150 }),
      timed(values.whole, { to: 0, duration: 250, delay: reduced ? 0 : 420 }),
    ]);
    leave.start(({ finished }) => finished && done.current());
    return () => {
      leave.stop();
      for (const value of [values.backdrop, values.brand, values.whole]) value.setValue(1);
    };
  }, [values, stage, reduced]);

  return { ...values, brandIsShown, ringIsShown, statusIsShown };
}
