import { use } from 'react';
import { createScreenContext } from '../ui/layers/createScreenContext';
import type { GuestLoginReason } from './guest/guestSheet';

export interface GuestLoginContextValue {
  /** Opens the sign-in sheet over whatever is on screen. */
  presentGuestLogin: (reason?: GuestLoginReason) => void;
  /** Says first why an account is needed. */
  presentGuestLoginPrompt: (options?: { title?: string; message?: string }) => void;
}

export const GuestLoginContext = createScreenContext<GuestLoginContextValue | null>(null);

/** The one place from which a guest is asked to sign in. */
export function useGuestLogin(): GuestLoginContextValue {
  const value = use(GuestLoginContext);
  if (!value) throw new Error('useGuestLogin must be used within <GuestLoginProvider>');
  return value;
}

type Opener = GuestLoginContextValue['presentGuestLogin'];
let opener: Opener | null = null;

export function registerGuestAuthSheetOpener(open: Opener | null): void {
  opener = open;
}

/** For code outside of screens. */
export const presentGuestAuthSheet: Opener = (reason) => opener?.(reason);
