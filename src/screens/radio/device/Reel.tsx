import { View } from 'react-native';
import { EndlessView, type Movement } from '../../../platform/EndlessView';
import { useReducedMotion } from '../../../ui/motion';

const TURNING: Movement = {
  pictures: [{ rotate: '0deg' }, { rotate: '360deg' }],
  stepMs: 1600,
  pace: 'linear',
};
const SPOKES = ['0deg', '120deg', '240deg'];

/** A reel of the tape; it turns while the tape runs. */
export function Reel({ playing, ring }: { playing: boolean; ring: number }) {
  return (
    <EndlessView
      movement={TURNING}
      moves={!useReducedMotion() && playing}
      aria-hidden
      style={{
        width: 14,
        height: 14,
        borderRadius: 7,
        borderWidth: ring,
        borderColor: '#C9C2AE',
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
    </EndlessView>
  );
}
