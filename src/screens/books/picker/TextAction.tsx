import { StyleSheet } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';

/** A small button of text at the end of a heading. */
export function TextAction({ icon: Sign, label, onPress }: { icon?: Icon; label: string; onPress(): void }) {
  const { sageInk } = useSheetColors();
  return (
    <Tap room={{ top: 12, bottom: 12, left: 8, right: 8 }} onPress={onPress} style={styles.action}>
      {Sign && <Sign color={sageInk} size={14} strokeWidth={2.6} />}
      <Text style={[styles.label, { color: sageInk }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  label: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
});
