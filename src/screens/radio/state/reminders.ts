import { readJson, writeJson } from '../../../core/storage/storedJson';
import { chromeT } from '../../../i18n/uiLocale';
import { requestNotificationPermission } from '../../../platform/learningReminder';
import { radioMedia } from '../../../platform/radioMedia';
import { reminderSlots } from '../rules/schedule';
import { radio } from './radioStore';

const keyOf = (scope: string) => `${scope}:reminders`;

/** The hours with a reminder, in the order in which they were chosen. */
export function readReminders(scope = radio().loadedScope): string[] {
  const stored = readJson(keyOf(scope));
  return Array.isArray(stored) ? stored.filter((time): time is string => typeof time === 'string') : [];
}

const send = (times: string[]) =>
  radioMedia()?.schedule?.(JSON.stringify(reminderSlots(radio().programmes, times)));

/** Sends the titles to the device again, because they are in the interface language. */
export function renewReminders(): void {
  const times = readReminders();
  if (times.length > 0 && radio().programmes.length > 0) void send(times)?.catch(() => {});
}

/** Switches the reminder of an hour. It is stored only after the device has agreed. */
export async function toggleReminder(time: string): Promise<string[]> {
  const scope = radio().loadedScope;
  const before = readReminders(scope);
  if (!(await requestNotificationPermission())) throw new Error(chromeT('radio.allowNotifications'));
  const times = before.includes(time) ? before.filter((one) => one !== time) : [...before, time];
  const answer = send(times);
  if (!answer) throw new Error(chromeT('radio.actionRetry'));
  if (!(await answer)) throw new Error(chromeT('radio.notificationsOff'));
  writeJson(keyOf(scope), times);
  return times;
}
