import { use } from 'react';
import type { MessageKey } from '../../i18n/messages';
import { createScreenContext } from '../../ui/layers/createScreenContext';

/** What the guest was about to do; it chooses the words of the invitation to sign in. */
export type GuestLoginReason = 'progress' | 'academy';

// The sign-in screens stand on their own pages and in the guest's sheet. These tell them where they are.
export const GuestLoginReasonContext = createScreenContext<GuestLoginReason>('progress');
export const GuestAuthSheetContext = createScreenContext(false);
export const GuestAuthDismissContext = createScreenContext<(() => void) | undefined>(undefined);

export const useGuestLoginReason = (): GuestLoginReason => use(GuestLoginReasonContext);
export const useGuestAuthSheet = (): boolean => use(GuestAuthSheetContext);

export function useDismissGuestAuthSheet(): () => void {
  const dismiss = use(GuestAuthDismissContext);
  return () => dismiss?.();
}

export const guestLoginSubtitleKey = (reason: GuestLoginReason): MessageKey =>
  reason === 'academy' ? 'auth.panel.guestSub.academy' : 'auth.panel.guestSub';

const SHEET_CONTENT_TOP = 14;
const ABOVE_SHEET = 10;
const SCREEN_TOP_PADDING = 6;

/** Nearly the whole window, so that the panels in the sheet have the room of a page. */
export function guestSheetHeightPercent(windowHeight: number, topInset: number): number {
  if (windowHeight <= 0) return 100;
  const percent = ((windowHeight - topInset - ABOVE_SHEET) / windowHeight) * 100;
  return Math.max(50, Math.min(100, percent));
}

export const guestSheetContentTop = (inSheet: boolean, topInset: number): number =>
  inSheet ? SHEET_CONTENT_TOP : topInset;

/** What a sign-in screen keeps free above its first row. */
export const useGuestSheetTopPad = (topInset: number): number =>
  guestSheetContentTop(useGuestAuthSheet(), topInset) + SCREEN_TOP_PADDING;
