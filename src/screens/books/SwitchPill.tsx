import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../ui/icons';
import { useSheetColors } from '../../ui/sheet/sheetPalette';
import { Text } from '../../ui/Text';

/** Says at the end of a book's line that a tap leads to another book. */
export function SwitchPill({ label, icon: Sign }: { label: string; icon?: Icon }) {
  const { sageFill, sageInk } = useSheetColors();
  return (
    <View style={[styles.pill, { backgroundColor: sageFill }]}>
      {Sign && <Sign size={12} strokeWidth={2.5} color={sageInk} />}
      <Text style={[styles.label, { color: sageInk }]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 29,
    borderRadius: 15,
    paddingHorizontal: 11,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
});
