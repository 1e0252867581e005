import { useState } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Bell, Clock } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ReminderSheet, SystemNotificationsRow } from './ReminderSheet';
import { SettingsOptionSheet } from './SettingsOptionSheet';
import { REMINDER_TIME_PRESETS } from './settingsOptions';
import { type SettingsNotice, useReminderSettings } from './useReminderSettings';

/** Whether and when the device reminds the learner to study. */
export function ReminderRows({ tell }: { tell: (notice: SettingsNotice | null) => void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const reminder = useReminderSettings(tell);
  const { isOn, isBusy, timeText } = reminder;
  const [sheet, setSheet] = useState<'reminder' | 'time' | null>(null);
  const close = () => setSheet(null);
  const times = REMINDER_TIME_PRESETS.map((option) => ({
    ...option,
    title: t(option.title),
    subtitle: option.value,
  }));
  return (
    <>
      <AppNavigationRow
        icon={Bell}
        tint={colors.amber}
        title={t('settings.reminder')}
        value={reminder.statusText}
        disabled={isBusy}
        dimmed={isBusy}
        onPress={() => setSheet('reminder')}
      />
      <AppSettingDivider />
      <AppNavigationRow
        icon={Clock}
        tint={colors.amber}
        title={t('settings.reminderTime')}
        detail={timeText}
        accessibilityLabel={`${t('settings.reminderTime')} ${timeText}`}
        disabled={!isOn || isBusy}
        dimmed={!isOn}
        onPress={() => setSheet('time')}
      />
      {reminder.isSystemOff && (
        <>
          <AppSettingDivider />
          <SystemNotificationsRow />
        </>
      )}
      <ReminderSheet open={sheet === 'reminder'} onClose={close} reminder={reminder} />
      <SettingsOptionSheet
        open={sheet === 'time'}
        onClose={close}
        title={t('settings.reminderTime')}
        subtitle={t('settings.reminderTimeMeta')}
        closeLabel={t('settings.reminderTimeClose')}
        options={times}
        value={reminder.time}
        tint={colors.amber}
        heightPercent={50}
        disabled={isBusy}
        onSelect={reminder.chooseTime}
      />
    </>
  );
}
