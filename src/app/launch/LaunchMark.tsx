import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { brandLogoSource } from '../../ui/BrandSeal';
import { timed } from './animate';

interface Props {
  icon: Animated.Value;
  breathes: boolean;
  /** What stands around the picture. */
  children: ReactNode;
}

/** The edition's picture. */
export function LaunchMark({ icon, breathes, children }: Props) {
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!breathes) return;
    const swing = (to: number) => timed(breath, { to, duration: 1900, easing: Easing.inOut(Easing.ease) });
    const run = Animated.loop(Animated.sequence([swing(1), swing(-1)]));
    run.start();
    return () => run.stop();
  }, [breath, breathes]);

  const grown = icon.interpolate({ inputRange: [0, 1], outputRange: [0.86, 1] });
  const breathing = breath.interpolate({ inputRange: [-1, 0, 1], outputRange: [0.985, 1, 1.025] });
  return (
    <View style={styles.mark}>
      {children}
      <Animated.View
        style={{
          opacity: icon.interpolate({ inputRange: [0, 0.6], outputRange: [0, 1], extrapolate: 'clamp' }),
          transform: [{ scale: Animated.multiply(grown, breathing) }],
        }}
      >
        <Image source={brandLogoSource()} style={styles.icon} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { width: 146, height: 146, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 92, height: 92, borderRadius: 25 },
});
