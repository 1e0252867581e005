import { PermissionsAndroid } from 'react-native';
import { deviceConstants } from './deviceConstants';
import { hostModule } from './hostModule';

export interface ReminderStatus {
  /** Whether the device will remind. */
  scheduled: boolean;
  /** The system lets the app post notifications. */
  systemEnabled: boolean;
  hour: number;
  minute: number;
}

export interface LearningReminder {
  getStatus(): Promise<ReminderStatus>;
  /** Resolves to whether the device will now remind: `false` also when it was switched off. */
  setEnabled(on: boolean, hour: number, minute: number): Promise<boolean>;
}

export const learningReminder = (): LearningReminder | null =>
  hostModule<LearningReminder>('LearningReminder');

/** Android asks for this permission from API level 33 on; before that it is always given. */
export async function requestNotificationPermission(): Promise<boolean> {
  if (deviceConstants().apiLevel < 33) return true;
  const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
