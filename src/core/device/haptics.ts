import { type HapticType, hapticEngine } from '../../platform/hapticEngine';
import { storage } from '../storage/storage';

const SWITCH_KEY = 'sound-enabled';
const IMPACTS = { light: 'impactLight', medium: 'impactMedium', heavy: 'impactHeavy' } as const;

let enabled = storage.getItem(SWITCH_KEY) !== '0';
hapticEngine.setEnabled(enabled);

function feel(type: HapticType): void {
  if (enabled) hapticEngine.trigger(type);
}

export const areHapticsEnabled = (): boolean => enabled;

export function setHapticsEnabled(on: boolean): void {
  enabled = on;
  hapticEngine.setEnabled(on);
  storage.setItem(SWITCH_KEY, on ? '1' : '0');
}

export const haptics = {
  selection: () => feel('selection'),
  impact: (kind: keyof typeof IMPACTS = 'light') => feel(IMPACTS[kind]),
  success: () => feel('notificationSuccess'),
  warning: () => feel('notificationWarning'),
  error: () => feel('notificationError'),
};

export type Haptic = keyof typeof IMPACTS | Exclude<keyof typeof haptics, 'impact'>;

export function giveHaptic(kind: Haptic): void {
  if (kind === 'light' || kind === 'medium' || kind === 'heavy') haptics.impact(kind);
  else haptics[kind]();
}
