import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { tint } from '../../ui/styleHelpers';
import { hairline } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** A panel on dark ink; `inkSurfaceTones` are the colours for what stands on it. */
export function DarkPanel({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme();
  const panel = {
    padding: 16,
    borderRadius: 24,
    borderWidth: hairline,
    borderColor: tint(colors.onInkSurface, '1f'),
    backgroundColor: colors.inkSurface,
  };
  return <View style={[panel, style]}>{children}</View>;
}
