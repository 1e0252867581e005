import { StyleSheet, View } from 'react-native';
import { AccentTick } from './AccentTick';
import type { Icon } from './icons';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

/** A small section label. */
export function SectionTitle({ label, icon: Drawing }: { label: string; icon?: Icon }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      {Drawing ? <Drawing color={colors.accent} size={16} strokeWidth={2.3} /> : <AccentTick />}
      <Text role="heading" aria-level={2} style={[styles.label, { color: colors.ink }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10, marginBottom: 1 },
  label: { fontSize: 13, fontWeight: '800', letterSpacing: 0.2, flexShrink: 1 },
});
