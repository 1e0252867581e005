import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hairline } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

export interface GlassHeaderProps {
  children?: ReactNode;
  /** Called with the full height at every layout. */
  onHeight?: (height: number) => void;
  /** Any other text than "transparent" gives the band a glass fill. */
  variant?: 'transparent' | 'glass';
}

/** The band that floats over a page's content. */
export function GlassHeader({ children, onHeight, variant = 'transparent' }: GlassHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { colors } = useAppTheme();
  const isGlass = variant !== 'transparent';
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[
        styles.band,
        { paddingTop: top },
        // Opaque, because text that slides below glass could be read through the title.
        isGlass && { backgroundColor: colors.bg },
      ]}
    >
      {isGlass && (
        <View
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: colors.glassStrong,
              borderColor: colors.glassBorder,
              borderBottomWidth: hairline,
            },
          ]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 4, overflow: 'hidden' },
});
