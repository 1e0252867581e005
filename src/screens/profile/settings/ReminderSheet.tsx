/*
 * Shows the sheet that turns the learning reminder on or off. It holds no state of its own:
 * whether the reminder is on, busy or blocked by the system arrives through the reminder prop, and
 * a flip of the toggle goes back out through its turn method. While the system blocks
 * notifications, a second card offers the way to the system's settings.
 */
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { openSystemSettings } from '../../../platform/systemLinks';
import { AppSheet } from '../../../ui/AppSheet';
import { Settings } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { ReminderSettings } from './useReminderSettings';

interface Props {
  open: boolean;
  onClose: () => void;
  reminder: ReminderSettings;
}

export function ReminderSheet({ open, onClose, reminder }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  // The extra height, 46 instead of 40, goes with the second card below, so both checks of
  // isSystemOff have to change together.
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      title={t('settings.reminder')}
      subtitle={t('settings.reminderSheetMeta')}
      closeAccessibilityLabel={t('settings.reminderClose')}
      heightPercent={reminder.isSystemOff ? 46 : 40}
      deferContent={false}
    >
      <View style={styles.body}>
        <AppSheetCardGroup>
          <AppSheetToggleRow
            title={t('settings.reminderEnable')}
            subtitle={reminder.statusText}
            value={reminder.isOn}
            disabled={reminder.isBusy}
            onChange={(on) => {
              // Nothing is awaited here: isBusy locks the row while the change runs, and isOn then
              // tells whether scheduling worked.
              haptics.selection();
              reminder.turn(on);
            }}
          />
        </AppSheetCardGroup>
        {reminder.isSystemOff && (
          <AppSheetCardGroup>
            <SystemNotificationsRow />
          </AppSheetCardGroup>
        )}
        <Text style={[styles.hint, { color: colors.inkFaint }]}>{t('settings.reminderHint')}</Text>
      </View>
    </AppSheet>
  );
}

/** Opens the system's settings: only there can blocked notifications be allowed again. */
export function SystemNotificationsRow() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  // A failure to open the settings is swallowed, so such a tap does nothing and leaves no
  // unhandled rejection.
  return (
    <AppNavigationRow
      icon={Settings}
      tint={colors.amber}
      title={t('settings.openSystemNotifications')}
      value={t('settings.off')}
      onPress={() => void openSystemSettings().catch(() => {})}
    />
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 4, gap: 12 },
  hint: { paddingHorizontal: 4, fontSize: 11, lineHeight: 17 },
});
