import { StyleSheet, View } from 'react-native';
import { SearchX } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Stands in place of results. */
export function NotFound({ title, lines }: { title: string; lines: string[] }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.block}>
      <View style={[styles.disc, { backgroundColor: colors.accentSoft }]}>
        <SearchX color={colors.accentInk} size={26} strokeWidth={1.9} />
      </View>
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {lines.map((line) => (
        <Text key={line} style={[styles.line, { color: colors.ink3 }]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 6, paddingVertical: 48, paddingHorizontal: 24 },
  disc: {
    width: 64,
    height: 64,
    borderRadius: 32,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 17, lineHeight: 25, fontWeight: '700', textAlign: 'center' },
  line: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
});
