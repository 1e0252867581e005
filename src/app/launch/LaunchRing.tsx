import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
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
  progress: number;
  /** The first stretch starts a moment late, when the ring has just come in. */
  progressDelay: number;
  failed: boolean;
  reduced: boolean;
}

/** Stands around the edition's picture and fills as the start goes on. */
export function LaunchRing({ progress, progressDelay, failed, reduced }: Props) {
  const { colors } = useAppTheme();
  const [drawn] = useState(() => new Animated.Value(reduced ? progress : 0));
  const [amber] = useState(() => new Animated.Value(failed ? 1 : 0));

  useEffect(() => {
    const run = timed(drawn, {
      to: progress,
      duration: 900,
      delay: progressDelay,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      inScript: true,
    });
    run.start();
    return () => run.stop();
  }, [drawn, progress, progressDelay]);

  useEffect(() => {
    const run = timed(amber, { to: failed ? 1 : 0, duration: 400, inScript: true });
    run.start();
    return () => run.stop();
  }, [amber, failed]);

  return (
    <>
      {failed && <LaunchRipple color={colors.amber} reduced={reduced} />}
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
    </>
  );
}
