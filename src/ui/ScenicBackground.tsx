import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePhoneColumn } from './responsive';
import { useAppTheme } from './theme/useAppTheme';
import { useSelectedWallpaper } from './theme/useScenicPalette';

const PICTURE = { width: 941, height: 1672 };

/** The frame in which the picture covers the area, cut equally on both sides. */
export function coverFrame(width: number, height: number) {
  const scale = Math.max(width / PICTURE.width, height / PICTURE.height);
  const picture = { width: PICTURE.width * scale, height: PICTURE.height * scale };
  return { ...picture, left: (width - picture.width) / 2, top: (height - picture.height) / 2 };
}

/** The chosen wallpaper, behind everything. */
export function ScenicBackground() {
  const { isDark, colors } = useAppTheme();
  const { id, source } = useSelectedWallpaper();
  const window = useWindowDimensions();
  const column = usePhoneColumn();
  const [size, setSize] = useState({ width: 0, height: 0 });

  // In a column, the root draws the picture in one piece around and behind it.
  const inColumn = column !== null && size.width > 1 && size.width <= column.width + 1;
  const area = size.width > 0 ? size : window;
  return (
    <View
      aria-hidden
      style={styles.layer}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width <= 1 || layout.height <= 1) return;
        const moved = Math.max(Math.abs(layout.width - size.width), Math.abs(layout.height - size.height));
        if (moved > 0.5) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {!inColumn && (
        <>
          <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.bg }]} />
          <Image
            key={`theme-${id}`}
            accessibilityIgnoresInvertColors
            fadeDuration={0}
            resizeMode="stretch"
            source={source}
            style={[styles.picture, coverFrame(area.width, area.height), { opacity: isDark ? 0.62 : 0.78 }]}
          />
          <View style={[StyleSheet.absoluteFill, isDark ? styles.nightVeil : styles.dayVeil]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  picture: { position: 'absolute' },
  dayVeil: { backgroundColor: 'rgba(250, 249, 247, 0.04)' },
  nightVeil: { backgroundColor: 'rgba(12, 10, 8, 0.04)' },
});
