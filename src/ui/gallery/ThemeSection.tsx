import { Image, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Grid } from '../Grid';
import { SectionHeader } from '../SectionHeader';
import { Surface } from '../Surface';
import { Tap } from '../Tap';
import { Text } from '../Text';
import type { ThemeColors } from '../theme/colors';
import { useAppTheme } from '../theme/useAppTheme';
import { useWallpaperStore } from '../theme/wallpaperStore';
import { WALLPAPER_OPTIONS } from '../theme/wallpapers';

/** The wallpapers of the mode, and the colours that come with them. */
export function ThemeSection() {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const { select, darkSelectionID, lightSelectionID } = useWallpaperStore();
  const chosen = isDark ? darkSelectionID : lightSelectionID;
  return (
    <>
      <SectionHeader title={t('settings.wallpaper')} meta={chosen} />
      <Grid columns={3}>
        {(isDark ? WALLPAPER_OPTIONS.dark : WALLPAPER_OPTIONS.light).map((option) => (
          <Tap key={option.id} onPress={() => select(option, isDark)} style={{ gap: 4 }}>
            <Image
              source={option.source}
              style={{
                width: '100%',
                aspectRatio: 0.72,
                borderRadius: 12,
                borderWidth: 2,
                borderColor: option.id === chosen ? colors.accent : 'transparent',
              }}
            />
            <Text style={{ fontSize: 12, color: option.palette.ink }}>{option.title}</Text>
          </Tap>
        ))}
      </Grid>
      <SectionHeader title="ThemeColors" />
      <Surface tone="clear" style={{ padding: 0 }}>
        <Grid columns={4} gap={6}>
          {(Object.keys(colors) as (keyof ThemeColors)[]).map((name) => (
            <View key={name} style={{ gap: 2 }}>
              <View style={{ height: 26, borderRadius: 8, backgroundColor: colors[name] }} />
              <Text numberOfLines={1} style={{ fontSize: 9, color: colors.ink2 }}>
                {name}
              </Text>
            </View>
          ))}
        </Grid>
      </Surface>
    </>
  );
}
