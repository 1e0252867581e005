import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timed } from './animate';

/** Calls attention to a start that has stopped. */
export function LaunchRipple({ color, reduced }: { color: string; reduced: boolean }) {
  const [wave] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (reduced) return;
    const run = Animated.loop(timed(wave, { to: 1, duration: 1800, easing: Easing.out(Easing.ease) }));
    run.start();
    return () => run.stop();
  }, [wave, reduced]);
  return (
    <Animated.View
      style={{
        position: 'absolute',
        width: 116,
        height: 116,
        borderRadius: 36,
        borderWidth: 2,
        borderColor: `${color}80`,
        opacity: wave.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] }),
        transform: [{ scale: wave.interpolate({ inputRange: [0, 1], outputRange: [1, 1.22] }) }],
      }}
    />
  );
}
