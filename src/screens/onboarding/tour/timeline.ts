import { useLayoutEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** The position of a page in its loop, from 0 to 100. All movements on the page follow it. */
export type Timeline = Animated.Value;

/** Moves evenly from stop to stop and rests before the first and after the last. */
export const follow = (p: Timeline, ...stops: [position: number, value: number][]) =>
  p.interpolate({
    inputRange: stops.map(([position]) => position),
    outputRange: stops.map(([, value]) => value),
    extrapolate: 'clamp',
  });

const phaseAt = (position: number, thresholds: readonly number[]): number =>
  thresholds.filter((threshold) => position >= threshold).length;

/**
 * How many thresholds the loop has passed. Only this makes React draw again. The page sets its position once all parts
 * listen, so the first picture is already right.
 */
export function usePhase(p: Timeline, thresholds: readonly number[]): number {
  const [phase, setPhase] = useState(0);
  useLayoutEffect(() => {
    const id = p.addListener(({ value }) => setPhase(phaseAt(value, thresholds)));
    return () => p.removeListener(id);
  }, [p, thresholds]);
  return phase;
}
