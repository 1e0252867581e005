import { Pressable, StyleSheet, View } from 'react-native';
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
    <Pressable
      role="button"
      aria-label={title}
      aria-selected={selected}
      onPress={onPress}
      style={styles.reach}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.chip,
            { backgroundColor: fill, borderColor: selected ? fill : sheet.line },
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.label, { color: selected ? sheet.onChip : sheet.chipInk }]}>{title}</Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { marginVertical: -8, paddingVertical: 8 },
  chip: {
    height: 32,
    borderRadius: 16,
    borderWidth: 0.6,
    paddingHorizontal: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
  label: { fontSize: 12, fontWeight: '700' },
});
