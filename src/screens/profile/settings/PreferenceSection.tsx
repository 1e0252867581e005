import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { areHapticsEnabled, haptics, setHapticsEnabled } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Bell, Clock, Globe, ImageIcon, Volume2 } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { AppToggleRow } from '../../../ui/settings/AppToggleRow';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useSelectedWallpaper } from '../../../ui/theme/useScenicPalette';
import { wallpaperTitle } from '../../../ui/theme/wallpaperTitle';
import { ReminderSheet, SystemNotificationsRow } from './ReminderSheet';
import { SettingsOptionSheet } from './SettingsOptionSheet';
import { inWords, REMINDER_TIME_PRESETS, THEME_MODE_OPTIONS, UI_LOCALE_OPTIONS } from './settingsOptions';
import { type SettingsNotice, useReminderSettings } from './useReminderSettings';

type SettingsSheetKind = 'appearance' | 'locale' | 'reminder' | 'reminderTime';

interface Props {
  tell: (notice: SettingsNotice | null) => void;
  /** Another page is about to open. */
  onLeave?: () => void;
}

export function PreferenceSection({ tell, onLeave }: Props) {
  const { t, locale, setLocale } = useUiLocale();
  const { mode, setMode, colors } = useAppTheme();
  const navigation = useNavigation();
  const wallpaper = useSelectedWallpaper();
  const reminder = useReminderSettings(tell);
  const [withHaptics, setWithHaptics] = useState(areHapticsEnabled);
  const [sheet, setSheet] = useState<SettingsSheetKind | null>(null);
  const close = () => setSheet(null);
  const opens = (kind: SettingsSheetKind) => () => setSheet(kind);

  const themes = inWords(THEME_MODE_OPTIONS, t);
  const theme = themes.find(({ value }) => value === mode) ?? themes[0];
  const locales = inWords(UI_LOCALE_OPTIONS, t);
  const times = REMINDER_TIME_PRESETS.map((option) => ({
    ...option,
    title: t(option.title),
    subtitle: option.value,
  }));

  function openWallpapers(): void {
    onLeave?.();
    navigation.navigate('Wallpaper');
  }
  function turnHaptics(on: boolean): void {
    setHapticsEnabled(on);
    setWithHaptics(on);
    if (on) haptics.selection();
  }

  return (
    <>
      <AppSectionTitle title={t('settings.preferences')} />
      <AppSettingGroup radius={20}>
        <AppNavigationRow
          icon={theme?.icon ?? Globe}
          tint={colors.ink2}
          title={t('settings.theme')}
          value={theme?.title}
          onPress={opens('appearance')}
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
        <AppNavigationRow
          icon={Globe}
          tint={colors.blue}
          title={t('settings.locale')}
          value={locales.find(({ value }) => value === locale)?.title}
          onPress={opens('locale')}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={Bell}
          tint={colors.amber}
          title={t('settings.reminder')}
          value={reminder.statusText}
          disabled={reminder.isBusy}
          dimmed={reminder.isBusy}
          onPress={opens('reminder')}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={Clock}
          tint={colors.amber}
          title={t('settings.reminderTime')}
          detail={reminder.timeText}
          accessibilityLabel={`${t('settings.reminderTime')} ${reminder.timeText}`}
          disabled={!reminder.isOn || reminder.isBusy}
          dimmed={!reminder.isOn}
          onPress={opens('reminderTime')}
        />
        <AppSettingDivider />
        {reminder.isSystemOff && (
          <>
            <SystemNotificationsRow />
            <AppSettingDivider />
          </>
        )}
        <AppToggleRow
          icon={Volume2}
          tint={colors.green}
          title={t('settings.haptics')}
          detail={t(withHaptics ? 'settings.on' : 'settings.off')}
          value={withHaptics}
          onChange={turnHaptics}
        />
      </AppSettingGroup>

      <SettingsOptionSheet
        open={sheet === 'appearance'}
        onClose={close}
        title={t('settings.theme')}
        subtitle={t('settings.themeMeta')}
        closeLabel={t('settings.close')}
        options={themes}
        value={mode}
        tint={colors.ink2}
        heightPercent={38}
        onSelect={setMode}
      />
      <SettingsOptionSheet
        open={sheet === 'locale'}
        onClose={close}
        title={t('settings.locale')}
        subtitle={t('settings.localeMeta')}
        closeLabel={t('settings.close')}
        options={locales}
        value={locale}
        tint={colors.blue}
        heightPercent={46}
        onSelect={setLocale}
      />
      <ReminderSheet open={sheet === 'reminder'} onClose={close} reminder={reminder} />
      <SettingsOptionSheet
        open={sheet === 'reminderTime'}
        onClose={close}
        title={t('settings.reminderTime')}
        subtitle={t('settings.reminderTimeMeta')}
        closeLabel={t('settings.reminderTimeClose')}
        options={times}
        value={reminder.time}
        tint={colors.amber}
        heightPercent={50}
        disabled={reminder.isBusy}
        onSelect={reminder.chooseTime}
      />
    </>
  );
}
