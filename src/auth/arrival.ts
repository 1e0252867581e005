import { AccessibilityInfo } from 'react-native';

/** The movement from the sign-in screens to the tabs: milliseconds and pixels. */
export const AUTH_ARRIVAL = {
  guestHoldMs: 280,
  signedInHoldMs: 320,
  reducedHoldMs: 80,
  departPanelY: 36,
  departHeroY: -10,
  arriveY: 16,
} as const;

export type Arrival = 'signedIn' | 'guest';

export function authArrivalHoldMs(kind: Arrival, reducedMotion: boolean): number {
  if (reducedMotion) return AUTH_ARRIVAL.reducedHoldMs;
  return kind === 'guest' ? AUTH_ARRIVAL.guestHoldMs : AUTH_ARRIVAL.signedInHoldMs;
}

/** Leaves the sign-in screen the time to go before the tabs take its place. */
export async function waitAuthArrivalHold(kind: Arrival): Promise<void> {
  const reducedMotion = await AccessibilityInfo.isReduceMotionEnabled().catch(() => false);
  await new Promise((resolve) => setTimeout(resolve, authArrivalHoldMs(kind, reducedMotion)));
}
