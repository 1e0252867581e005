import { StyleSheet, View } from 'react-native';
import { sheetPalette, useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';

interface Props {
  text: string;
  label: string;
  onPress(): void;
}

/** Tells how to get more words than these books have, and leads there. */
export function PickerNote({ text, label, onPress }: Props) {
  const { sageFill, sageInk } = useSheetColors();
  return (
    <View style={[styles.note, { backgroundColor: sageFill }]}>
      <Text style={[styles.text, { color: sageInk }]}>{text}</Text>
      <Tap onPress={onPress} room={6} style={styles.button}>
        <Text style={styles.label}>{label}</Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 16, padding: 13 },
  text: { flex: 1, fontSize: 12.5, lineHeight: 19 },
  button: {
    borderRadius: 999,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: sheetPalette.sageDeep,
  },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700', color: sheetPalette.cream },
});
