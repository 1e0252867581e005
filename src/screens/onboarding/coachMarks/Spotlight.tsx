import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import { EndlessView, type Movement } from '../../../platform/EndlessView';
import { AnimatedRect } from '../tour/animatedDrawing';
import type { CutOut } from './cutOuts';

const SIDES = ['x', 'y', 'width', 'height'] as const;
const WARM_WHITE = '255,249,240';

const PULSE: Movement = {
  pictures: [
    { opacity: 0.7, scale: 1 },
    { opacity: 0, scale: 1.12 },
  ],
  stepMs: 1600,
  pace: 'out',
};

/** Moves the frame from one place to the next. */
function useMovingFrame(target: CutOut, still: boolean) {
  const [frame] = useState(() => ({
    x: new Animated.Value(target.x),
    y: new Animated.Value(target.y),
    width: new Animated.Value(target.width),
    height: new Animated.Value(target.height),
  }));
  const { x, y, width, height } = target;
  useEffect(() => {
    const to = { x, y, width, height };
    const move = {
      duration: still ? 0 : 450,
      easing: Easing.bezier(0.3, 0.7, 0.2, 1),
      useNativeDriver: false,
    };
    const run = Animated.parallel(
      SIDES.map((side) => Animated.timing(frame[side], { ...move, toValue: to[side] })),
    );
    run.start();
    return () => run.stop();
  }, [frame, still, x, y, width, height]);
  return frame;
}

/** Darkens the screen around the part that is explained. */
export function Spotlight({ target, still }: { target: CutOut; still: boolean }) {
  const frame = useMovingFrame(target, still);
  const { x, y, ...size } = frame;
  return (
    <>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <Mask id="around">
            <Rect width="100%" height="100%" fill="#FFFFFF" />
            <AnimatedRect {...frame} rx={target.radius} fill="#000000" />
          </Mask>
        </Defs>
        <Rect width="100%" height="100%" fill="#14110C" fillOpacity={0.55} mask="url(#around)" />
      </Svg>
      <Animated.View
        testID="coach-mark"
        style={[styles.ring, { ...size, left: x, top: y, borderRadius: target.radius }]}
      >
        {!still && (
          <EndlessView movement={PULSE} moves style={[styles.pulse, { borderRadius: target.radius + 2 }]} />
        )}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: `rgba(${WARM_WHITE},0.95)`,
    pointerEvents: 'none',
  },
  pulse: {
    position: 'absolute',
    left: -4,
    right: -4,
    top: -4,
    bottom: -4,
    borderWidth: 3,
    borderColor: `rgba(${WARM_WHITE},0.8)`,
  },
});
