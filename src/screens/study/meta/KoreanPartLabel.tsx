import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** A word's part of speech; the dot sets it off from what stands before it. */
export function KoreanPartLabel({ part, showsDot = true }: { part: string; showsDot?: boolean }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      {showsDot && <View style={[styles.dot, { backgroundColor: colors.inkFaint }]} />}
      <Text numberOfLines={1} style={[styles.part, { color: colors.ink3 }]}>
        {part}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A few letters: cut short they say nothing, so the reading gives way.
  row: { flexGrow: 1, flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 2, height: 2, borderRadius: 1 },
  part: { flexShrink: 1, fontSize: 12, lineHeight: 16 },
});
