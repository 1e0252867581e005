import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export interface AppSheetSectionHeaderProps {
  title: string;
  meta?: string;
  /** Stands in place of the meta text. */
  action?: ReactNode;
}

export function AppSheetSectionHeader({ title, meta, action }: AppSheetSectionHeaderProps) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={2} style={[styles.title, { color: colors.inkFaint }]}>
        {title}
      </Text>
      {action ??
        (meta ? (
          <Text style={[styles.meta, { color: colors.inkFaint, fontFamily: fonts.latinBold }]}>{meta}</Text>
        ) : null)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    minHeight: 22,
    paddingHorizontal: 4,
    paddingBottom: 2,
  },
  title: { flex: 1, fontSize: 11, lineHeight: 16, fontWeight: '700' },
  meta: { fontSize: 10.5, lineHeight: 15, fontWeight: '700' },
});
