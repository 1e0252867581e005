/*
 * Draws one wallpaper as a tappable picture with its name on it. The parent decides whether it is
 * selected and what a tap does. The tile only adds the localized title, a label for screen readers
 * and, when selected, a frame with a tick in the current accent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BottomFade } from '../../../ui/BottomFade';
import { Check } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useScenicPalette } from '../../../ui/theme/useScenicPalette';
import type { WallpaperOption } from '../../../ui/theme/wallpapers';
import { wallpaperTitle } from '../../../ui/theme/wallpaperTitle';

interface Props {
  option: WallpaperOption;
  isDark: boolean;
  selected: boolean;
  /**
   * Receives isDark along with the option, so that the handler knows which theme the picture was
   * offered for.
   */
  onSelect: (option: WallpaperOption, isDark: boolean) => void;
}

export function WallpaperTile({ option, isDark, selected, onSelect }: Props) {
  const { t, locale } = useUiLocale();
  const title = wallpaperTitle(option, locale);
  const { accent } = useScenicPalette();
  // The picture itself says nothing to a screen reader, so the label adds to the title whether
  // this is a dark or a light wallpaper.
  const kind = t(isDark ? 'profile.wallpaperDarkA11y' : 'profile.wallpaperLightA11y');
  // The order of the children matters, since later ones are painted over earlier ones: picture,
  // fade, title, then the frame.
  return (
    <Tap
      on={selected}
      label={`${title}，${kind}`}
      onPress={() => onSelect(option, isDark)}
      style={styles.tile}
    >
      <Image source={option.source} resizeMode="cover" style={styles.picture} />
      <BottomFade color="#000000" height={56} opacity={0.66} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {selected && (
        <View style={[styles.frame, { borderColor: accent }]}>
          <View style={[styles.badge, { backgroundColor: accent }]}>
            <Check size={14} strokeWidth={3} color="#FFFFFF" />
          </View>
        </View>
      )}
    </Tap>
  );
}

/**
 * The frame lies over the picture and takes no room in the layout, so selecting a tile shifts
 * nothing. Its radius repeats the tile's so that the corners coincide, and overflow hidden cuts
 * the square picture to the same shape.
 */
const styles = StyleSheet.create({
  tile: { width: '48%', height: 160, borderRadius: radius.card, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: {
    position: 'absolute',
    left: 10,
    right: 10,
    bottom: 5,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '700',
    color: '#FFF9F5',
  },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: radius.card },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
