import { StyleSheet, View } from 'react-native';
import { EndlessView, type Movement } from '../../platform/EndlessView';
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

const SPREADING: Movement = {
  pictures: [
    { opacity: 0.55, scale: 1 },
    { opacity: 0, scale: 1.45 },
  ],
  stepMs: 1200,
  pace: 'out',
};

/** Spreads from the button again and again while the microphone is open. */
const Ring = () => <EndlessView movement={SPREADING} moves={!useReducedMotion()} style={styles.ring} />;

const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 } as const;

const styles = StyleSheet.create({
  button: { ...round, backgroundColor: RECORDING_RED, alignItems: 'center', justifyContent: 'center' },
  square: { width: 12, height: 12, borderRadius: 3, backgroundColor: '#FFFFFF' },
  ring: {
    ...round,
    position: 'absolute',
    borderWidth: 2,
    borderColor: RECORDING_RED,
    opacity: 0.55,
    pointerEvents: 'none',
  },
});
