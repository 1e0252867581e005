import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { hairline } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

/** The heading row at the top of a card. */
export function CardHeader({ icon, title }: { icon?: ReactNode; title: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.row, { borderBottomColor: colors.line2 }]}>
      {icon}
      <Text role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingBottom: 7,
    marginBottom: 8,
    borderBottomWidth: hairline,
  },
  title: { fontSize: 13, fontWeight: '700', letterSpacing: -0.1, flexShrink: 1 },
});
