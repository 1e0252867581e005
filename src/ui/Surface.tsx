import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hairline, radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

export interface SurfaceProps {
  children?: ReactNode;
  tone?: 'soft' | 'bright' | 'strong' | 'clear';
  style?: StyleProp<ViewStyle>;
}

/** A plain glass panel. */
export function Surface({ children, tone = 'soft', style }: SurfaceProps) {
  const { colors } = useAppTheme();
  const fills: Record<string, string> = {
    bright: colors.glassBright,
    strong: colors.glassStrong,
    clear: 'transparent',
  };
  return (
    <View
      style={[
        styles.panel,
        {
          backgroundColor: fills[tone] ?? colors.glassSoft,
          borderColor: tone === 'clear' ? 'transparent' : colors.glassBorder,
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Separate from the colours above, because in the browser their padding would override that of a caller.
  panel: { borderWidth: hairline, borderRadius: radius.card, padding: 12 },
});
