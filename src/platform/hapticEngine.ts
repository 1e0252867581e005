import { setEnabled, trigger } from 'react-native-haptic-feedback';

export type HapticType =
  | 'selection'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

export const hapticEngine = {
  setEnabled,
  /** A device without a haptic engine feels nothing; the system's own touch-feedback setting is not asked. */
  trigger(type: HapticType): void {
    trigger(type, { enableVibrateFallback: false, ignoreAndroidSystemSettings: true });
  },
};
