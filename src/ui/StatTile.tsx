import { StyleSheet, View } from 'react-native';
import { Num } from './Num';
import { Text } from './Text';
import { hairline, radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

export function StatTile({ value, label }: { value: string | number; label: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.tile, { backgroundColor: colors.glassSoft, borderColor: colors.glassBorder }]}>
      <Num style={styles.value}>{value}</Num>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={[styles.label, { color: colors.ink3 }]}
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minWidth: 0,
    borderRadius: radius.md,
    borderWidth: hairline,
    paddingVertical: 10,
    paddingHorizontal: 11,
  },
  value: { fontSize: 20, fontWeight: '700', letterSpacing: -0.4 },
  label: { marginTop: 3, fontSize: 10, fontWeight: '500' },
});
