import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from './KoreanItemCard';

export function KoreanChipFlow({ items }: { items: string[] }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.flow}>
      {items.map((item) => (
        <KoreanItemCard key={item} style={styles.chip}>
          <Text style={[styles.text, { color: colors.ink2 }]}>{item}</Text>
        </KoreanItemCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  flow: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 6 },
  text: { fontSize: 13, lineHeight: 19 },
});
