import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';

/** Fades the preparation away once it is over, and then says so once. */
export function useExit(over: boolean, still: boolean, onFinished: () => void) {
  const [shown] = useState(() => new Animated.Value(1));
  const finished = useRef(onFinished);
  useLayoutEffect(() => {
    finished.current = onFinished;
  });
  useEffect(() => {
    if (!over) return;
    const exit = Animated.timing(shown, {
      toValue: 0,
      delay: still ? 0 : 380,
      duration: still ? 0 : 350,
      easing: Easing.out(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    });
    exit.start((end) => end.finished && finished.current());
    return () => {
      exit.stop();
      shown.setValue(1);
    };
  }, [over, still, shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-12, 0] });
  return { opacity: shown, transform: [{ translateY }] };
}
