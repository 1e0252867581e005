import {
  learningReminder,
  type ReminderStatus,
  requestNotificationPermission,
} from '../../platform/learningReminder';
import { storage } from '../storage/storage';
import { getOnboardingReminder, setOnboardingReminder } from './reminderWish';

const SCHEDULED_KEY = 'notif-enabled';
const DEFAULT_TIME = '20:00';

export const isLearningReminderOn = (): boolean => storage.getItem(SCHEDULED_KEY) === '1';

/** For when the system has taken away the permission. */
export const forgetLearningReminder = (): boolean => storage.setItem(SCHEDULED_KEY, '0');

export function parseReminderTime(text?: string | null): { hour: number; minute: number } {
  const [, hours, minutes] = /^\s*(\d{1,2}):(\d{2})\s*$/.exec(text ?? '') ?? [];
  const [hour, minute] = [Number(hours), Number(minutes)];
  return hour <= 23 && minute <= 59 ? { hour, minute } : { hour: 20, minute: 0 };
}

export const clockText = ({ hour, minute }: { hour: number; minute: number }): string =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');

/** When the learner is reminded, as "07:30". */
export const reminderTime = (): string => clockText(parseReminderTime(getOnboardingReminder().time));

/** @public So far, the settings say it in the interface language. */
export const reminderTimeLabel = (): string => `每天 ${reminderTime()}`;

/** `isUnknown`: the device gave no answer, so the other members mean nothing. */
export async function getLearningReminderStatus(): Promise<ReminderStatus & { isUnknown?: true }> {
  const unknown = { systemEnabled: false, ...parseReminderTime(getOnboardingReminder().time) };
  const native = learningReminder();
  if (!native) return { scheduled: false, ...unknown };
  try {
    const status = await native.getStatus();
    // Signing out deletes the wish, but the device goes on reminding, so the wish is restored from it.
    if (status.scheduled && !getOnboardingReminder().time) setOnboardingReminder(clockText(status), true);
    return status;
  } catch {
    return { scheduled: isLearningReminderOn(), ...unknown, isUnknown: true };
  }
}

/** Answers whether the device will now remind. The wish is kept even when the device refuses. */
export async function setLearningReminderEnabled(enabled: boolean, time?: string): Promise<boolean> {
  const wished = time ?? getOnboardingReminder().time ?? DEFAULT_TIME;
  setOnboardingReminder(wished, enabled);
  const scheduled = await (enabled ? schedule(wished) : cancel()).catch(() => false);
  storage.setItem(SCHEDULED_KEY, scheduled ? '1' : '0');
  return scheduled;
}

async function schedule(time: string): Promise<boolean> {
  const native = learningReminder();
  if (!native || !(await requestNotificationPermission())) return false;
  const { hour, minute } = parseReminderTime(time);
  return Boolean(await native.setEnabled(true, hour, minute));
}

async function cancel(): Promise<false> {
  await learningReminder()?.setEnabled(false, 0, 0);
  return false;
}
