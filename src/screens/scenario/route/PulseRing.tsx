import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useReducedMotion } from '../../../ui/motion';

const TURN_MS = 1800;

/** A ring that widens and fades, again and again. It stands still for who wants less motion. */
export function PulseRing({ color, radius }: { color: string; radius: number }) {
  const still = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    turn.setValue(0);
    if (still) return;
    const pulse = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_MS,
        easing: Easing.out(Easing.ease),
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [turn, still]);
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {
          pointerEvents: 'none',
          borderWidth: 2,
          borderColor: color,
          borderRadius: radius,
          opacity: turn.interpolate({ inputRange: [0, 1], outputRange: [0.85, 0] }),
          transform: [{ scale: turn.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1.4] }) }],
        },
      ]}
    />
  );
}
