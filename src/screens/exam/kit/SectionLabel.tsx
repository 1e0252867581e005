import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The heading of a group, with the number of its items. */
export function SectionLabel({ title, count }: { title: string; count?: number }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </AcademyText>
      {count !== undefined && (
        <View style={[styles.chip, { backgroundColor: colors.glassBtn }]}>
          <Num style={[styles.count, { color: colors.ink2 }]}>{count}</Num>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 6 },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '800' },
  chip: { borderRadius: 999, paddingHorizontal: 8, paddingVertical: 2 },
  count: { fontSize: 11, fontWeight: '700' },
});
