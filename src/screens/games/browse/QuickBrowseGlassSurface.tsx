import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { glassControlStyle } from '../../../ui/glassControlStyle';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  children: ReactNode;
  /** Washed with the accent. */
  active?: boolean;
  size?: number;
}

/** The round face under an icon; the press belongs to whatever holds it. */
export function QuickBrowseGlassSurface({ children, active = false, size = 34 }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <View
      style={[styles.disc, glassControlStyle(isDark), { width: size, height: size, borderRadius: size / 2 }]}
    >
      {active && <View style={[StyleSheet.absoluteFill, { backgroundColor: tint(colors.accent, '1A') }]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
});
