import { Pressable, StyleSheet, View } from 'react-native';
import { SlidersHorizontal } from '../../../../ui/icons';
import { useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { controlPressed } from '../../../../ui/styleHelpers';
import { Text } from '../../../../ui/Text';

export function SettingsPill({ label, onPress }: { label: string; onPress(): void }) {
  const { sageFill, sageInk } = useSheetColors();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.reach}>
      {({ pressed }) => (
        <View style={[styles.pill, { backgroundColor: sageFill }, pressed && controlPressed]}>
          <SlidersHorizontal size={12} strokeWidth={2.5} color={sageInk} />
          <Text style={[styles.label, { color: sageInk }]}>{label}</Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { marginVertical: -8, paddingVertical: 8 },
  pill: {
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  label: { fontSize: 11.5, fontWeight: '700' },
});
