import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { brandLogoSource } from '../../ui/BrandSeal';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { timed } from './animate';
import { LaunchRipple } from './LaunchRipple';

// Animated views carry a mark for the phone that a drawing does not know.
const AnimatedRect = Animated.createAnimatedComponent(
  ({ collapsable: _, ...drawing }: ComponentProps<typeof Rect> & { collapsable?: boolean }) => (
    <Rect {...drawing} />
  ),
);
const FRAME = { x: 10, y: 10, width: 108, height: 108, rx: 33, strokeWidth: 2.4, fill: 'none' } as const;
const LENGTH = 4 * (108 - 2 * 33) + 2 * Math.PI * 33;

interface Props {
  icon: Animated.Value;
  ring: Animated.Value;
  ringIsShown: boolean;
  progress: number;
  /** The first stretch starts a moment late, when the ring has just come in. */
  progressDelay: number;
  breathes: boolean;
  failed: boolean;
  reduced: boolean;
}

/** The edition's picture inside a ring that fills as the start goes on. */
export function LaunchMark({
  icon,
  ring,
  ringIsShown,
  progress,
  progressDelay,
  breathes,
  failed,
  reduced,
}: Props) {
  const { colors } = useAppTheme();
  const [breath] = useState(() => new Animated.Value(0));
  const [drawn] = useState(() => new Animated.Value(reduced ? progress : 0));
  const [amber] = useState(() => new Animated.Value(failed ? 1 : 0));

  useEffect(() => {
    const run = timed(drawn, {
      to: ringIsShown ? progress : 0,
      duration: 900,
      delay: progressDelay,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      inScript: true,
    });
    run.start();
    return () => run.stop();
  }, [drawn, ringIsShown, progress, progressDelay]);

  useEffect(() => {
    const run = timed(amber, { to: failed ? 1 : 0, duration: 400, inScript: true });
    run.start();
    return () => run.stop();
  }, [amber, failed]);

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
      <Animated.View style={[StyleSheet.absoluteFill, styles.centred, { opacity: ring }]}>
        {failed && <LaunchRipple color={colors.amber} reduced={reduced} />}
        {ringIsShown && (
          <Svg width={128} height={128}>
            <Rect {...FRAME} stroke={`${failed ? colors.amber : colors.accent}2E`} />
            <AnimatedRect
              {...FRAME}
              stroke={amber.interpolate({ inputRange: [0, 1], outputRange: [colors.accent, colors.amber] })}
              strokeLinecap="round"
              strokeDasharray={LENGTH}
              strokeDashoffset={drawn.interpolate({ inputRange: [0, 1], outputRange: [LENGTH, 0] })}
            />
          </Svg>
        )}
      </Animated.View>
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
  centred: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 92, height: 92, borderRadius: 25 },
});
