import { useEffect, useState } from 'react';
import { wasGuest } from '../../auth/session/sessionState';
import { mobileUserCache } from '../../core/userCache';
import { preloadGuestContent } from '../../guest/guestContent';
import { preloadScreen } from '../navigation/RouteScreen';

let fetching: Promise<unknown> | undefined;

function fetchCode(): Promise<unknown> {
  const isNew = !wasGuest() && !mobileUserCache.getUserInfo();
  if (isNew) void preloadScreen('Login');
  return Promise.allSettled([preloadGuestContent(), preloadScreen('StudyHome')]);
}

/**
 * Fetches what the main tabs show first, while the session is still being restored. What cannot be had does not hold
 * the start up: the screens say so themselves.
 */
export function fetchFirstScreen(): Promise<unknown> {
  fetching ??= fetchCode();
  return fetching;
}

export function useFirstScreen(): { isFetched: boolean } {
  const [isFetched, setFetched] = useState(false);
  useEffect(() => {
    void fetchFirstScreen().then(() => setFetched(true));
  }, []);
  return { isFetched };
}
