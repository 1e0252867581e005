import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** A short note on a card; the part of speech stands in amber. */
export function FlipChip({ label, amber = false }: { label: string; amber?: boolean }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.chip, { backgroundColor: amber ? colors.amberSoft : colors.accentSoft }]}>
      <Text numberOfLines={1} style={[styles.text, { color: amber ? colors.amberInk : colors.accentInk }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { borderRadius: 999, paddingHorizontal: 10, paddingVertical: 4, maxWidth: 160 },
  text: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
});
