import { StyleSheet, View } from 'react-native';
import { Check } from './icons';

interface Props {
  isOn: boolean;
  /** Of the disc behind the tick. */
  fill: string;
  tick: string;
  /** Of the empty ring. */
  ring: string;
}

/** Shows that something is chosen or done. The control around it has to tell screen readers. */
export function TickMark({ isOn, fill, tick, ring }: Props) {
  return (
    <View style={[styles.mark, isOn ? { backgroundColor: fill, borderColor: fill } : { borderColor: ring }]}>
      {isOn && <Check size={13} strokeWidth={3} color={tick} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
