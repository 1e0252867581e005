import {
  focusManager,
  onlineManager,
  QueryClient,
  type QueryKey,
  timeoutManager,
} from '@tanstack/react-query';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { onReachabilityChange } from '../../platform/reachability';
import { isNotFound } from '../api/apiClient';
import { useCurrentUiLocale } from '../currentUiLocale';
import { getStudyDayString } from '../time/studyClock';
import { watchStudyDay } from '../time/useStudyDay';
import { cacheTime, staleTime } from './freshness';
import { longTimers } from './longTimers';

// Before the first query: timers of two kinds cannot cancel each other.
timeoutManager.setTimeoutProvider(longTimers);

const startedAt = Date.now();

/** Answers of an earlier run are kept, and may be older than what the learner last saw. */
export const isFromThisRun = (dataUpdatedAt: number): boolean => dataUpdatedAt >= startedAt;

/** Every answer of the server that this run of the client knows. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: staleTime.short,
      gcTime: cacheTime.static,
      // Nobody waits for a second answer that there is no such thing.
      retry: (failures, error) => failures === 0 && !isNotFound(error),
      // Whoever comes back finds what had failed. Answers that are there stay as fresh as they are.
      refetchOnWindowFocus: ({ state }) => state.status === 'error',
      // Asked offline, a question fails at once and the screen can say so, instead of waiting without a word;
      // many are answered on the device anyway. It is asked again when the connection is back.
      networkMode: 'always',
      refetchOnReconnect: true,
    },
    mutations: { networkMode: 'always' },
  },
});

/** The server answers in the interface language: after a change of it everything is asked anew. */
function askAnew(): void {
  const asked = queryClient.getQueryCache().findAll({ fetchStatus: 'fetching' });
  const underWay = asked.map(({ queryKey, promise }) => ({ queryKey, promise }));
  void queryClient.invalidateQueries();
  // A first answer is waited for, and comes in the former language.
  for (const { queryKey, promise } of underWay) {
    const again = () => void queryClient.invalidateQueries({ queryKey, exact: true });
    promise?.then(again, () => {});
  }
}

/** Quests, days in a row, reviews that are due, reports, the words of a game: the server counts and chooses them by the day. */
const OF_TODAY = new Set<unknown>([
  'me',
  'library',
  'learning-hub',
  'learning-report',
  'eliminate',
  'origami',
  'typing',
  'write',
]);
export const isOfToday = ([family]: QueryKey): boolean => OF_TODAY.has(family);

/** A page may be open at midnight, or all night. */
function askAnewEachDay(): () => void {
  let known = getStudyDayString();
  return watchStudyDay(() => {
    const today = getStudyDayString();
    if (today === known) return;
    known = today;
    void queryClient.invalidateQueries(
      { predicate: ({ queryKey }) => isOfToday(queryKey) },
      { cancelRefetch: false },
    );
  });
}

/**
 * Tells the cache when the app is in front, when the device is online, when the day has turned and when the interface
 * language has changed, in which the server answers; the returned function stops it.
 */
export function bindNativeQueryLifecycle(): () => void {
  focusManager.setFocused(isAppActive());
  const forgetApp = onAppActiveChange((active) => focusManager.setFocused(active));
  const forgetNetwork = onReachabilityChange((isConnected) => onlineManager.setOnline(isConnected !== false));
  const forgetLocale = useCurrentUiLocale.subscribe(askAnew);
  const forgetDay = askAnewEachDay();
  return () => {
    forgetApp();
    forgetNetwork();
    forgetLocale();
    forgetDay();
  };
}
