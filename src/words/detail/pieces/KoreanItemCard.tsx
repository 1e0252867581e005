import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { koreanItemFill } from '../detailDesign';

export function KoreanItemCard({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { isDark, colors } = useAppTheme();
  // In the dark the fill alone hardly stands out.
  const edge = isDark && { borderWidth: hairline, borderColor: colors.glassLine };
  return (
    <View style={[styles.card, { backgroundColor: koreanItemFill(isDark) }, edge, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 14, paddingHorizontal: 14, paddingVertical: 12 },
});
