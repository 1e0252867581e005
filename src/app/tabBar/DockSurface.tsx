import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { rootDockLayout } from '../../ui/rootDock';
import { coloredShadow } from '../../ui/styleHelpers';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';

const HEIGHT = rootDockLayout.barHeight;

interface Props {
  width?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** The raised, fully rounded ground of the capsule and of the round button. */
export function DockSurface({ width, onLayout, children }: Props) {
  const { isDark } = useAppTheme();
  const { elevated, line } = useStudyDesign();
  return (
    <View
      onLayout={onLayout}
      style={{
        width,
        height: HEIGHT,
        borderRadius: HEIGHT / 2,
        boxShadow: coloredShadow('#1D1A15', isDark ? 0.25 : 0.05, 8, 24),
      }}
    >
      <View style={[styles.clip, { backgroundColor: elevated }]}>{children}</View>
      <View style={[StyleSheet.absoluteFill, styles.outline, { borderColor: line }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { flex: 1, borderRadius: HEIGHT / 2, overflow: 'hidden' },
  outline: { borderRadius: HEIGHT / 2, borderWidth: 0.5, pointerEvents: 'none' },
});
