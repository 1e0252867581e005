import { StyleSheet, View } from 'react-native';
import { Check } from '../icons';
import { sheetPalette, useSheetColors } from './sheetPalette';

export function AppSheetRadioMark({ selected }: { selected: boolean }) {
  const { ring } = useSheetColors();
  return (
    <View style={[styles.mark, selected ? styles.selected : { borderColor: ring }]}>
      {selected && <Check color={sheetPalette.cream} size={13} strokeWidth={3} />}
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
  selected: { backgroundColor: sheetPalette.sage, borderColor: sheetPalette.sage },
});
