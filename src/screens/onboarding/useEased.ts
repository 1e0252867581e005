import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** A layout value that eases to each new target, but begins at the first one. */
export function useEased(target: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const run = Animated.timing(value, { toValue: target, duration: 450, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [value, target]);
  return value;
}
