import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccentTick } from './AccentTick';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  title: string;
  meta?: string;
  action?: ReactNode;
}

export function SectionHeader({ title, meta, action }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <AccentTick />
      <Text role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {meta ? <Text style={[styles.meta, { color: colors.inkFaint }]}>{meta}</Text> : null}
      <View style={{ flex: 1 }} />
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7, minHeight: 30 },
  title: { fontSize: 13.5, fontWeight: '800', letterSpacing: -0.1, flexShrink: 1 },
  meta: { fontSize: 10, fontWeight: '700' },
});
