import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useReducedMotion } from '../../../ui/motion';

const TURN = 1600;
const SPOKES = ['0deg', '120deg', '240deg'];

/** A reel of the tape; it turns while the tape runs. */
export function Reel({ playing, ring }: { playing: boolean; ring: number }) {
  const [turn] = useState(() => new Animated.Value(0));
  const turns = !useReducedMotion() && playing;
  useEffect(() => {
    if (!turns) return;
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    spin.start();
    return () => {
      spin.stop();
      turn.setValue(0);
    };
  }, [turns, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      aria-hidden
      style={{
        width: 14,
        height: 14,
        borderRadius: 7,
        borderWidth: ring,
        borderColor: '#C9C2AE',
        transform: [{ rotate }],
      }}
    >
      {SPOKES.map((angle) => (
        <View
          key={angle}
          style={{
            position: 'absolute',
            left: 7 - ring - 0.75,
            top: 7 - ring - 2,
            width: 1.5,
            height: 4,
            backgroundColor: '#C9C2AE',
            transform: [{ rotate: angle }, { translateY: -2.5 }],
          }}
        />
      ))}
    </Animated.View>
  );
}
