import { use } from 'react';
import { StyleSheet } from 'react-native';
import { EndlessView, type Movement } from '../../../platform/EndlessView';
import { IsCoveredContext } from '../../../ui/layers/CoverablePart';
import { useReducedMotion } from '../../../ui/motion';

const WIDENING: Movement = {
  pictures: [
    { opacity: 0.85, scale: 0.92 },
    { opacity: 0, scale: 1.4 },
  ],
  stepMs: 1800,
  pace: 'out',
};

/**
 * A ring that widens and fades again and again. It rests while another pane covers it, and when less motion is wanted.
 */
export function PulseRing({ color, radius }: { color: string; radius: number }) {
  const moves = !useReducedMotion() && !use(IsCoveredContext);
  return (
    <EndlessView
      movement={WIDENING}
      moves={moves}
      style={[StyleSheet.absoluteFill, styles.ring, { borderColor: color, borderRadius: radius }]}
    />
  );
}

const styles = StyleSheet.create({
  ring: { pointerEvents: 'none', borderWidth: 2, opacity: 0.85, transform: [{ scale: 0.92 }] },
});
