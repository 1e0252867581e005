import { onlineManager } from '@tanstack/react-query';
import { academyProgress } from '../../core/academyProgress';
import { type AuthStateChange, setAuthStateDispatcher } from '../../core/api/authState';
import { mobileApiClient } from '../../core/api/mobileApiClient';
import { REFRESH_TOKEN } from '../../core/api/sessionRecovery';
import { isCantoneseChoicePending } from '../../core/cantonesePreference';
import { authApi } from '../../core/endpoints/authApi';
import { useLearner } from '../../core/learner';
import { sendFinished } from '../../core/outbox/sendFinished';
import { secureStorage } from '../../core/storage/secureStorage';
import { storage } from '../../core/storage/storage';
import { onAppActiveChange } from '../../platform/appState';
import { followOthers, onStoredElsewhere } from '../../platform/otherClients';
import type { SessionOperations } from '../useAuth';
import { acceptUser } from './acceptUser';
import { clearAccountData, clearServerData } from './accountData';
import {
  consumeArrival,
  enterGuestBrowsing,
  isGuest,
  nothingToBring,
  rememberGuest,
  resetToSignedOut,
  session,
  showNobody,
} from './sessionState';
import { verifySession } from './verifySession';

/** How long a verification is trusted while the app is in the background. */
const VERIFIED_FOR_MS = 5 * 60 * 1000;

const isSignedIn = (): boolean => {
  const { status, user } = useLearner.getState();
  return status === 'authenticated' && user !== null;
};

function onSessionLost({ reason }: AuthStateChange): void {
  session.bringAlong.callOff();
  const { status, user } = useLearner.getState();
  if (status !== 'guest') {
    // After a failed attempt on the sign-in page the records stay: they are a guest's, not an account's.
    const isAttempt = status === 'unauthenticated' && reason === 'invalidated' && storage.account() === null;
    if (isAttempt) clearServerData();
    else clearAccountData();
    resetToSignedOut();
    return;
  }
  // A failed sign-in, or the end of a session that the guest has already left, must cost the guest nothing.
  clearServerData();
  if (!user) return;
  rememberGuest(true);
  showNobody('guest');
}

/** The server is still to say who has signed in, or what the learner did before is still to go there. */
const isUnfinished = (): boolean => session.isPending || session.bringAlong.isAnnounced();

function onForeground(): void {
  const isOutdated = Date.now() - session.verifiedAt >= VERIFIED_FOR_MS;
  if (isSignedIn()) {
    if (isUnfinished() || isOutdated) void verifySession();
    void sendFinished();
  } else if (session.isPending && isGuest()) {
    // Their sign-in was cut off.
    void verifySession();
  }
}

function onOnline(): void {
  // The account learns of a choice with the verification; whoever chose offline was promised that.
  if (isUnfinished() || isCantoneseChoicePending()) void verifySession();
  if (isSignedIn()) void sendFinished();
}

/** Restores the stored session and follows the device; the returned function ends that. */
export function startSession(bringAlong = nothingToBring): () => void {
  let isAlive = true;
  session.bringAlong = bringAlong;
  session.isMounted = true;
  setAuthStateDispatcher(onSessionLost);
  const forgetApp = onAppActiveChange((isActive) => isActive && onForeground());
  const forgetOthers = followOthers();
  // A lesson that was finished in another tab is done here too.
  const forgetMarks = onStoredElsewhere(
    (key) => key.includes(academyProgress.accountKey('progress:')) && academyProgress.readAnew(),
  );
  const forgetNetwork = onlineManager.subscribe((isOnline) => isOnline && onOnline());
  // What the last run could not send goes first thing in this one.
  void verifySession(() => isAlive).then(() => {
    if (isAlive && isSignedIn() && onlineManager.isOnline()) void sendFinished();
  });
  return () => {
    isAlive = false;
    session.isMounted = false;
    forgetApp();
    forgetNetwork();
    forgetOthers();
    forgetMarks();
  };
}

export const sessionOperations: SessionOperations = {
  /** The learner is out at once; telling the server comes last and may fail. */
  async logout() {
    const refreshToken = await secureStorage.getItem(REFRESH_TOKEN).catch(() => null);
    resetToSignedOut();
    clearAccountData();
    await mobileApiClient.clearAuthState('logout').catch(() => {});
    await authApi.logout(refreshToken ?? undefined).catch(() => {});
  },

  async refreshUser() {
    const { code, data } = await authApi.getUserInfo(true);
    if (code === 200 && data) await acceptUser(data);
  },

  refreshAccess() {
    mobileApiClient.abandonRefresh();
    return verifySession();
  },
  enterGuestBrowsing,
  requestLoginFromGuest: resetToSignedOut,
  consumeArrival,
};
