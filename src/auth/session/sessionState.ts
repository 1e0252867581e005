import { create } from 'zustand';
import { academyProgress } from '../../core/academyProgress';
import { type AuthUser, useLearner } from '../../core/learner';
import { storage } from '../../core/storage/storage';
import type { ArrivalKind } from '../useAuth';
import { leaveOtherAccount, takeStore } from './accountData';

const GUEST_BROWSING = 'guest-browsing';

export const useArrival = create<{ arrivalKind: ArrivalKind }>(() => ({ arrivalKind: null }));

/**
 * What the learner did before signing in, which is to be moved into the account. The sign-in may be interrupted at any
 * moment.
 */
export interface BringAlong {
  /** Notes on the device that there is something to move, if there is. */
  announce(): void;
  /** Whether something still waits for an account. */
  isAnnounced(): boolean;
  /** The session that was to receive it has ended. */
  callOff(): void;
  /** Moves it into an account that the server has confirmed. */
  bring(userId: string): Promise<void>;
}

export const nothingToBring: BringAlong = {
  announce() {},
  isAnnounced: () => false,
  callOff() {},
  async bring() {},
};

/** What the session owner remembers and no screen sees. */
export const session = {
  bringAlong: nothingToBring,
  isMounted: false,
  /** Counts verifications and changes of learner, so that an overtaken verification drops its result. */
  run: 0,
  /** A stored session is shown that the server has not confirmed yet. */
  isPending: false,
  verifiedAt: 0,
};

export const isGuest = (): boolean => useLearner.getState().status === 'guest';

export const wasGuest = (): boolean => storage.getItem(GUEST_BROWSING) === '1';

export function rememberGuest(isGuest: boolean): void {
  if (isGuest) storage.setItem(GUEST_BROWSING, '1');
  else storage.removeItem(GUEST_BROWSING);
}

export function showLearner(user: AuthUser): void {
  takeStore(user);
  academyProgress.activate(user.id);
  useLearner.setState({ user, status: 'authenticated' });
}

export function showNobody(status: 'guest' | 'unauthenticated'): void {
  session.isPending = false;
  storage.writeFor(null);
  academyProgress.activate(null);
  useLearner.setState({ user: null, status });
}

export const consumeArrival = (): void => useArrival.setState({ arrivalKind: null });

export function resetToSignedOut(): void {
  session.run += 1;
  rememberGuest(false);
  consumeArrival();
  showNobody('unauthenticated');
}

export function enterGuestBrowsing(): void {
  session.run += 1;
  leaveOtherAccount();
  rememberGuest(true);
  useArrival.setState({ arrivalKind: 'guest' });
  showNobody('guest');
}
