import type { HapticType } from './hapticEngine';

/** A browser has no haptic engine, and a plain vibration would be the fallback that nobody wants. */
export const hapticEngine = {
  setEnabled(_on: boolean): void {},
  trigger(_type: HapticType): void {},
};
