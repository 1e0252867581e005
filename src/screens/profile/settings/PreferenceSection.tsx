import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { areHapticsEnabled, haptics, setHapticsEnabled } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Globe, ImageIcon, Volume2 } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { AppToggleRow } from '../../../ui/settings/AppToggleRow';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useSelectedWallpaper } from '../../../ui/theme/useScenicPalette';
import { wallpaperTitle } from '../../../ui/theme/wallpaperTitle';
import { ChoiceRow } from './ChoiceRow';
import { ReminderRows } from './ReminderRows';
import { inWords, THEME_MODE_OPTIONS, UI_LOCALE_OPTIONS } from './settingsOptions';
import type { SettingsNotice } from './useReminderSettings';

interface Props {
  tell: (notice: SettingsNotice | null) => void;
  /** Called before another page opens. */
  onLeave?: () => void;
}

export function PreferenceSection({ tell, onLeave }: Props) {
  const { t, locale, setLocale } = useUiLocale();
  const { mode, setMode, colors } = useAppTheme();
  const navigation = useNavigation();
  const wallpaper = useSelectedWallpaper();
  const themes = inWords(THEME_MODE_OPTIONS, t);

  function openWallpapers(): void {
    onLeave?.();
    navigation.navigate('Wallpaper');
  }

  return (
    <>
      <AppSectionTitle title={t('settings.preferences')} />
      <AppSettingGroup radius={20}>
        <ChoiceRow
          icon={themes.find(({ value }) => value === mode)?.icon ?? Globe}
          tint={colors.ink2}
          title={t('settings.theme')}
          subtitle={t('settings.themeMeta')}
          options={themes}
          value={mode}
          heightPercent={38}
          onSelect={setMode}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={ImageIcon}
          tint={colors.blue}
          title={t('settings.wallpaper')}
          value={wallpaperTitle(wallpaper, locale)}
          onPress={openWallpapers}
        />
        <AppSettingDivider />
        <ChoiceRow
          icon={Globe}
          tint={colors.blue}
          title={t('settings.locale')}
          subtitle={t('settings.localeMeta')}
          options={inWords(UI_LOCALE_OPTIONS, t)}
          value={locale}
          heightPercent={46}
          onSelect={setLocale}
        />
        <AppSettingDivider />
        <ReminderRows tell={tell} />
        <AppSettingDivider />
        <HapticsRow />
      </AppSettingGroup>
    </>
  );
}

function HapticsRow() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [isOn, setOn] = useState(areHapticsEnabled);
  function turn(on: boolean): void {
    setHapticsEnabled(on);
    setOn(on);
    if (on) haptics.selection();
  }
  return (
    <AppToggleRow
      icon={Volume2}
      tint={colors.green}
      title={t('settings.haptics')}
      detail={t(isOn ? 'settings.on' : 'settings.off')}
      value={isOn}
      onChange={turn}
    />
  );
}
