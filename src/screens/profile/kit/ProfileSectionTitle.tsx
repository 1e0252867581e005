import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function ProfileSectionTitle({ title, meta }: { title: string; meta?: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {meta ? (
        <Text numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
          {meta}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 4,
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  meta: { flexShrink: 1, fontSize: 10.5, lineHeight: 15 },
});
