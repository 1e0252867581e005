import { StyleSheet } from 'react-native';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { useSheetColors } from './sheetPalette';

export interface AppSheetChipProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

export function AppSheetChip({ title, selected, onPress }: AppSheetChipProps) {
  const sheet = useSheetColors();
  const fill = selected ? sheet.chip : sheet.card;
  return (
    <Tap
      label={title}
      on={selected}
      room={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: fill, borderColor: selected ? fill : sheet.line }]}
      pressedStyle={{ opacity: 0.72 }}
    >
      <Text style={[styles.label, { color: selected ? sheet.onChip : sheet.chipInk }]}>{title}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 32,
    borderRadius: 16,
    borderWidth: 0.6,
    paddingHorizontal: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 12, fontWeight: '700' },
});
