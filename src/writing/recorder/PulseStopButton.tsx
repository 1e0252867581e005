import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { useReducedMotion } from '../../ui/motion';
import { Tap } from '../../ui/Tap';
import { RECORDING_RED } from './recordingRed';

const SIZE = 36;

export function PulseStopButton({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <View>
      <Ring />
      <Tap label={label} room={6} onPress={onPress} style={styles.button} pressedStyle={{ opacity: 0.85 }}>
        <View style={styles.square} />
      </Tap>
    </View>
  );
}

/** Spreads from the button again and again while the microphone is open. */
function Ring() {
  const isStill = useReducedMotion();
  const [pulse] = useState(() => new Animated.Value(0));
  // A tab that is put away ends its layout effects only.
  useLayoutEffect(() => {
    if (isStill) return;
    const once = Animated.timing(pulse, {
      toValue: 1,
      duration: 1200,
      easing: Easing.out(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    });
    const loop = Animated.loop(once);
    loop.start();
    return () => loop.stop();
  }, [pulse, isStill]);
  const opacity = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.55, 0] });
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.45] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale }] }]} />;
}

const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 } as const;

const styles = StyleSheet.create({
  button: { ...round, backgroundColor: RECORDING_RED, alignItems: 'center', justifyContent: 'center' },
  square: { width: 12, height: 12, borderRadius: 3, backgroundColor: '#FFFFFF' },
  ring: {
    ...round,
    position: 'absolute',
    borderWidth: 2,
    borderColor: RECORDING_RED,
    pointerEvents: 'none',
  },
});
