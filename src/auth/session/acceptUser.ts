import { academyProgress } from '../../core/academyProgress';
import { mobileApiClient } from '../../core/api/mobileApiClient';
import { type AuthUser, useLearner } from '../../core/learner';
import { sendFinished } from '../../core/outbox/sendFinished';
import { clearGuestHandwritingProgress } from '../../core/storage/guestHandwriting';
import { within } from '../../core/within';
import { waitAuthArrivalHold } from '../arrival';
import { leaveOtherAccount } from './accountData';
import { syncCantoneseContentPreference } from './cantoneseSync';
import { consumeArrival, rememberGuest, session, showLearner, useArrival } from './sessionState';

interface Acceptance {
  /** The learner has just signed in, so the screens play the arrival. */
  isInteractive?: boolean;
  /** The session that the server has confirmed; when it has changed, nothing happens. */
  generation?: number;
}

/** How long a sign-in waits until the guest's work is sent; the rest follows during study. */
const PATIENCE_MS = 5000;

let arrivals = 0;

/** Lets the sign-in screen leave; false when the session has changed meanwhile. */
async function arrive(isCurrent: () => boolean): Promise<boolean> {
  arrivals += 1;
  const arrival = arrivals;
  useArrival.setState({ arrivalKind: 'signedIn' });
  await waitAuthArrivalHold('signedIn');
  if (isCurrent()) return true;
  // A screen that is leaving takes no touches; it must come back.
  if (arrival === arrivals && useArrival.getState().arrivalKind === 'signedIn') consumeArrival();
  return false;
}

/** Makes a learner whom the server has confirmed the one who is studying. */
export async function acceptUser(
  user: AuthUser,
  { isInteractive = false, generation = mobileApiClient.getSessionGeneration() }: Acceptance = {},
): Promise<void> {
  if (!(await mobileApiClient.rememberVerifiedUser(user, generation))) return;
  const isCurrent = () => session.isMounted && generation === mobileApiClient.getSessionGeneration();

  leaveOtherAccount(user);
  academyProgress.activate(user.id);
  useLearner.setState({ user });
  await syncCantoneseContentPreference(isCurrent);
  await within(
    PATIENCE_MS,
    session.bringAlong.bring(user.id).catch(() => {}),
  );
  if (!isCurrent()) return;

  rememberGuest(false);
  clearGuestHandwritingProgress();
  if (isInteractive && !(await arrive(isCurrent))) return;
  showLearner(user);
  session.verifiedAt = Date.now();
  session.isPending = false;
  // What waits here since the last sign-out was promised to go out now.
  if (isInteractive) void sendFinished();
}
