import { onlineManager } from '@tanstack/react-query';
import { mobileApiClient } from '../../core/api/mobileApiClient';
import { authSession, isSessionRejected, REFRESH_TOKEN } from '../../core/api/sessionRecovery';
import { authApi } from '../../core/endpoints/authApi';
import { type AuthUser, useLearner } from '../../core/learner';
import { secureStorage } from '../../core/storage/secureStorage';
import { within } from '../../core/within';
import { acceptUser } from './acceptUser';
import { leaveOtherAccount } from './accountData';
import {
  isGuest,
  rememberGuest,
  resetToSignedOut,
  session,
  showLearner,
  showNobody,
  wasGuest,
} from './sessionState';

/** How long a start shows nothing but that it is waiting. */
const PATIENCE_MS = 10_000;

/**
 * The learner to go on with, whatever the network says: only a rejection or a missing token ends an open lesson. After
 * a start it is the last verified learner, unless the sign-in was cut off: without the words brought along, the account
 * would look empty.
 */
async function knownLearner(refreshToken: string): Promise<AuthUser | null> {
  const present = presentLearner();
  if (present || session.bringAlong.isAnnounced()) return present;
  return authSession.user(refreshToken).catch(() => null);
}

function presentLearner(): AuthUser | null {
  const { status, user } = useLearner.getState();
  return status === 'authenticated' ? user : null;
}

/** A guest whose sign-in was cut off stays a guest until the server can be asked. */
function showUnverified(): void {
  if (!session.bringAlong.isAnnounced()) {
    useLearner.setState({ status: 'access-error' });
    return;
  }
  rememberGuest(true);
  showNobody('guest');
  session.isPending = true;
}

/** The server has not confirmed the session, nor ended it. */
async function recoverFromSnapshot(isCurrent: () => boolean): Promise<void> {
  const present = presentLearner();
  // While somebody studies, a store that cannot be read does not count as a missing token.
  const refreshToken = await secureStorage.getItem(REFRESH_TOKEN).catch(() => present && 'unreadable');
  if (!isCurrent()) return;
  if (!refreshToken) return resetToSignedOut();
  const user = await knownLearner(refreshToken);
  if (!isCurrent()) return;
  session.isPending = true;
  if (user) showLearner(user);
  else showUnverified();
}

/** Shows the stored session at once, then asks the server whether it still holds. Never rejects. */
export async function verifySession(isAlive = () => session.isMounted): Promise<void> {
  const generation = mobileApiClient.getSessionGeneration();
  session.run += 1;
  const { run } = session;
  const isCurrent = () =>
    isAlive() && run === session.run && generation === mobileApiClient.getSessionGeneration();

  try {
    const refreshToken = await secureStorage.getItem(REFRESH_TOKEN);
    if (!isCurrent()) return;
    if (!refreshToken) {
      leaveOtherAccount();
      return showNobody(wasGuest() ? 'guest' : 'unauthenticated');
    }

    // The guest has signed in from another edition or another tab.
    if (wasGuest()) session.bringAlong.announce();
    const user = await knownLearner(refreshToken);
    if (!isCurrent()) return;
    session.isPending = true;
    if (user) showLearner(user);
    else if (!isGuest()) useLearner.setState({ status: 'checking-access' });

    if (!onlineManager.isOnline()) {
      if (!user) showUnverified();
      return;
    }
    const asking = authApi.getUserInfo(true);
    // The learner may try again or sign out meanwhile; a late answer still counts.
    const isSilent = !user && !(await within(PATIENCE_MS, asking));
    if (isSilent && isCurrent()) showUnverified();
    const reply = await asking;
    if (!isCurrent()) return;
    if (reply.code === 200 && reply.data) await acceptUser(reply.data, { generation });
    else if (isSessionRejected(reply)) await mobileApiClient.clearAuthState('invalidated');
    else await recoverFromSnapshot(isCurrent);
  } catch {
    if (isCurrent()) await recoverFromSnapshot(isCurrent);
  }
}
