import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EndlessView, type Movement } from '../../platform/EndlessView';
import { useReducedMotion } from '../../ui/motion';
import { Tap } from '../../ui/Tap';
import { RECORDING_RED } from './recordingRed';

interface Props {
  size?: number;
  label: string;
  onPress(): void;
}

export function PulseStopButton({ size = 36, label, onPress }: Props) {
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View>
      <Ring style={[styles.ring, round]} />
      <Tap
        label={label}
        room={6}
        onPress={onPress}
        style={[styles.button, round]}
        pressedStyle={{ opacity: 0.85 }}
      >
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
const Ring = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <EndlessView movement={SPREADING} moves={!useReducedMotion()} style={style} />
);

const styles = StyleSheet.create({
  button: { backgroundColor: RECORDING_RED, alignItems: 'center', justifyContent: 'center' },
  square: { width: 12, height: 12, borderRadius: 3, backgroundColor: '#FFFFFF' },
  ring: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: RECORDING_RED,
    opacity: 0.55,
    pointerEvents: 'none',
  },
});
