import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';

const STAY_MS = 380;
const FADE_MS = 350;

/** Fades the preparation away once it is over, and then says so once. */
export function useExit(over: boolean, still: boolean, onFinished: () => void) {
  const [shown] = useState(() => new Animated.Value(1));
  const finished = useRef(onFinished);
  useLayoutEffect(() => {
    finished.current = onFinished;
  });
  // A timer, because a page that freezes stops its animations for good.
  useEffect(() => {
    if (!over) return;
    const timer = setTimeout(() => finished.current(), still ? 0 : STAY_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, [over, still]);
  useLayoutEffect(() => {
    if (!over || still) return;
    const exit = Animated.timing(shown, {
      toValue: 0,
      delay: STAY_MS,
      duration: FADE_MS,
      easing: Easing.out(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    });
    exit.start();
    return () => {
      exit.stop();
      shown.setValue(1);
    };
  }, [over, still, shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-12, 0] });
  return { opacity: shown, transform: [{ translateY }] };
}
