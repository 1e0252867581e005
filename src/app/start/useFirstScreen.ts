import { useEffect, useState } from 'react';
import { wasGuest } from '../../auth/session/sessionState';
import type { AuthStatus } from '../../core/learner';
import { mobileUserCache } from '../../core/userCache';
import { preloadGuestContent } from '../../dictionary/builtInBook';
import { runAfterInteractions } from '../../platform/afterInteractions';
import { preloadScreen } from '../navigation/RouteScreen';

let studyPage: Promise<unknown> | undefined;

/** A failed download does not hold up the start: the screen itself reports it. */
function fetchStudyPage(): Promise<unknown> {
  studyPage ??= Promise.allSettled([preloadGuestContent(), preloadScreen('StudyHome')]);
  return studyPage;
}

const startsWithSignIn = (): boolean => !wasGuest() && !mobileUserCache.getUserInfo();

/** Fetches the code of the screen that this start will most likely show, while the session is still being restored. */
export const fetchFirstScreen = (): Promise<unknown> =>
  startsWithSignIn() ? preloadScreen('Login') : fetchStudyPage();

function fetchBehindSignIn(): void {
  // For measurements: what was fetched before this mark belongs to the start.
  performance.mark('first-screen-stands');
  void fetchStudyPage();
}

/** While somebody signs in, the study page comes in the background. */
function followSignIn(): () => void {
  let callOff = () => {};
  let isOver = false;
  void preloadScreen('Login').then(() => {
    if (!isOver) callOff = runAfterInteractions(fetchBehindSignIn);
  });
  return () => {
    isOver = true;
    callOff();
  };
}

/** Whether everything that the main tabs show first has come. */
export function useFirstScreen(status: AuthStatus): { isFetched: boolean } {
  const [isFetched, setFetched] = useState(false);
  useEffect(() => {
    if (status === 'unauthenticated') return followSignIn();
    if (status !== 'loading' || !startsWithSignIn()) void fetchStudyPage().then(() => setFetched(true));
  }, [status]);
  return { isFetched };
}
