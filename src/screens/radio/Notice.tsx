import { StyleSheet, View } from 'react-native';
import { Layer } from '../../ui/layers/Layer';
import { Text } from '../../ui/Text';
import { useRadioPalette } from './device/palette';
import { useRadio } from './state/radioStore';

/** A short notice above everything, also above a sheet in which something was done. */
export function Notice({ bottom }: { bottom: number }) {
  const { ink, bg } = useRadioPalette();
  const text = useRadio(({ toastText }) => toastText);
  if (!text) return null;
  return (
    <Layer kind="toast">
      <View style={[styles.place, { bottom }]}>
        <View style={[styles.pill, { backgroundColor: ink }]}>
          <Text style={[styles.text, { color: bg }]}>{text}</Text>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 24, right: 24, alignItems: 'center', pointerEvents: 'none' },
  pill: { borderRadius: 20, paddingHorizontal: 16, paddingVertical: 10 },
  text: { fontSize: 13, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
});
