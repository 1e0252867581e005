/*
 * Draws the settings page for the wallpaper: a switch for changing it on launch, a grid of
 * pictures and a strip that shows the colours now in force. The current theme, dark or light,
 * decides which list of pictures is offered. A tapped tile calls the store's select with its
 * option and that theme; the selection hook and the palette hook then supply the marked tile and
 * the accent for the next render.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { RefreshCw } from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { AppToggleRow } from '../../../ui/settings/AppToggleRow';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useScenicPalette, useSelectedWallpaper } from '../../../ui/theme/useScenicPalette';
import { useWallpaperStore } from '../../../ui/theme/wallpaperStore';
import { WALLPAPER_OPTIONS } from '../../../ui/theme/wallpapers';
import { wallpaperTitle } from '../../../ui/theme/wallpaperTitle';
import { WallpaperTile } from './WallpaperTile';

/** Chooses the landscape behind the app, and with it the accent of everything. */
export function WallpaperSettingsScreen() {
  const { t, locale } = useUiLocale();
  // isDark chooses the heading and the list together and is passed on to each tile, so a choice is
  // filed under the theme whose pictures are on show.
  const { isDark, colors } = useAppTheme();
  const { accent } = useScenicPalette();
  const selected = useSelectedWallpaper();
  // select goes to the tiles as it is, which is why its parameters must match the tile's onSelect:
  // the option first, then isDark.
  const { rotatesOnLaunch, select, setRotationEnabled } = useWallpaperStore();
  // Tiles are marked by comparing ids, not objects, so selected need not be the same object as the
  // one in WALLPAPER_OPTIONS. The strip under the grid names that same selected wallpaper and
  // shows the accent beside two theme colours.
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.wp.title')} subtitle={t('profile.wp.subtitle')} />}
      contentStyle={styles.page}
    >
      <View style={styles.sections}>
        <AppSettingGroup radius={radius.row}>
          <AppToggleRow
            icon={RefreshCw}
            tint={accent}
            title={t('profile.wallpaperRotate')}
            value={rotatesOnLaunch}
            onChange={setRotationEnabled}
          />
        </AppSettingGroup>
        <AppSectionTitle title={t(isDark ? 'profile.wallpaperDark' : 'profile.wallpaperLight')} />
        <View style={styles.grid}>
          {WALLPAPER_OPTIONS[isDark ? 'dark' : 'light'].map((option) => (
            <WallpaperTile
              key={option.id}
              option={option}
              isDark={isDark}
              selected={option.id === selected.id}
              onSelect={select}
            />
          ))}
        </View>
        <View
          style={[styles.source, { borderColor: tint(accent, '3D'), backgroundColor: tint(accent, '1A') }]}
        >
          {[accent, colors.accentInk, colors.amber].map((color) => (
            <View key={color} style={[styles.swatch, { backgroundColor: color }]} />
          ))}
          <Text numberOfLines={1} style={[styles.sourceText, { color: colors.accentInk }]}>
            {t('profile.wallpaperThemeFrom', { title: wallpaperTitle(selected, locale) })}
          </Text>
        </View>
        <Text style={[styles.note, { color: colors.inkFaint }]}>{t('profile.wallpaperManualNote')}</Text>
      </View>
    </Screen>
  );
}

/**
 * The grid relies on the tiles' own width of 48%: two fill 96% of a row and space-between turns
 * the remaining 4% into the gutter. A third tile cannot fit and wraps, and with an odd number of
 * pictures the last one stands at the left.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 28 },
  sections: { gap: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  source: {
    minHeight: 44,
    borderRadius: radius.row,
    borderWidth: hairline,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  swatch: { width: 16, height: 16, borderRadius: 8, borderWidth: 2, borderColor: '#FFFFFF' },
  sourceText: { flex: 1, fontSize: 12, lineHeight: 17, fontWeight: '600' },
  note: { paddingHorizontal: 4, fontSize: 11, lineHeight: 17 },
});
