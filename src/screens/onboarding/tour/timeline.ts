import { useLayoutEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** A page's position in its loop, from 0 to 100. Every movement on the page follows it. */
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
 * How many thresholds the loop has passed: the only thing about it that draws anew. The page sets its position once
 * all of its parts listen, so the first picture is already right.
 */
export function usePhase(p: Timeline, thresholds: readonly number[]): number {
  const [phase, setPhase] = useState(0);
  useLayoutEffect(() => {
    const id = p.addListener(({ value }) => setPhase(phaseAt(value, thresholds)));
    return () => p.removeListener(id);
  }, [p, thresholds]);
  return phase;
}
