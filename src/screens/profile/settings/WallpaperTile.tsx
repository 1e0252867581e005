import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useScenicPalette } from '../../../ui/theme/useScenicPalette';
import type { WallpaperOption } from '../../../ui/theme/wallpapers';

interface Props {
  option: WallpaperOption;
  isDark: boolean;
  selected: boolean;
  onSelect: (option: WallpaperOption, isDark: boolean) => void;
}

export function WallpaperTile({ option, isDark, selected, onSelect }: Props) {
  const { t } = useUiLocale();
  const { accent } = useScenicPalette();
  const kind = t(isDark ? 'profile.wallpaperDarkA11y' : 'profile.wallpaperLightA11y');
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      aria-label={`${option.title}，${kind}`}
      onPress={() => onSelect(option, isDark)}
      style={[styles.tile, selected && { borderWidth: 2, borderColor: accent }]}
    >
      <Image source={option.source} resizeMode="cover" style={styles.picture} />
      <View style={[styles.shade, { height: 44, backgroundColor: isDark ? BLACK_28 : BLACK_22 }]} />
      <View style={[styles.shade, { height: 24, backgroundColor: isDark ? BLACK_34 : BLACK_28 }]} />
      <Text numberOfLines={1} lang="zh-CN" style={styles.title}>
        {option.title}
      </Text>
      {selected && (
        <View style={[styles.badge, { backgroundColor: accent }]}>
          <Check size={14} strokeWidth={3} color="#FFFFFF" />
        </View>
      )}
    </Pressable>
  );
}

const BLACK_22 = 'rgba(0,0,0,0.22)';
const BLACK_28 = 'rgba(0,0,0,0.28)';
const BLACK_34 = 'rgba(0,0,0,0.34)';

const styles = StyleSheet.create({
  tile: { width: '48%', height: 160, borderRadius: radius.card, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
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
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
