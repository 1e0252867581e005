import { type ComponentType, memo, useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { WALLPAPER_OPTIONS } from '../../../ui/theme/wallpapers';
import { DEMO_COLORS } from './demoColors';
import type { SceneProps } from './scenes/scene';
import type { Timeline } from './timeline';
import { tourSample } from './tourSample';

const SCREEN = { width: 258, height: 456 };
const FRAME = 6;
/** The size of the phone on the page. */
export const PHONE_SIZE = { width: SCREEN.width + 2 * FRAME, height: SCREEN.height + 2 * FRAME };
const CANVAS = { width: 390, height: 690 };
const MEADOW = WALLPAPER_OPTIONS.light.find(({ id }) => id === 'meadow-morning');

interface Props {
  Scene: ComponentType<SceneProps>;
  p: Timeline;
}

/** A little phone on which a scene plays. */
export const DemoPhone = memo(function DemoPhone({ Scene, p }: Props) {
  const { locale } = useUiLocale();
  const sample = useMemo(() => tourSample(locale), [locale]);
  return (
    <View style={styles.frame}>
      <View style={styles.screen}>
        {MEADOW && <Image source={MEADOW.source} resizeMode="cover" style={styles.wallpaper} />}
        <View style={styles.canvas}>
          <Scene key={locale} sample={sample} p={p} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    padding: FRAME,
    borderRadius: 36,
    backgroundColor: 'rgba(255,255,255,0.7)',
    boxShadow: '0px 14px 36px rgba(29,26,21,0.14)',
  },
  screen: { ...SCREEN, borderRadius: 30, overflow: 'hidden', backgroundColor: DEMO_COLORS.paper },
  wallpaper: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.48 },
  canvas: {
    ...CANVAS,
    position: 'absolute',
    left: 0,
    top: 0,
    transformOrigin: 'top left',
    transform: [{ scale: SCREEN.width / CANVAS.width }],
  },
});
