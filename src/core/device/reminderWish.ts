import { storage } from '../storage/storage';

const TIME_KEY = 'onboarding-reminder-time';
const ENABLED_KEY = 'onboarding-reminder-enabled';

/** What the learner wants. Whether the device really reminds is another question. */
interface OnboardingReminder {
  time: string | null;
  enabled: boolean;
}

export const getOnboardingReminder = (): OnboardingReminder => ({
  time: storage.getItem(TIME_KEY),
  enabled: storage.getItem(ENABLED_KEY) === '1',
});

export function setOnboardingReminder(time: string, enabled: boolean): void {
  storage.setItem(TIME_KEY, time);
  storage.setItem(ENABLED_KEY, enabled ? '1' : '0');
}
