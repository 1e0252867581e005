import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { AuthProvider } from '../auth/AuthProvider';
import { GuestLoginProvider } from '../auth/guest/GuestLoginProvider';
import { CoreProvider } from '../core/CoreProvider';
import { ownText } from '../core/ownText';
import { bindQueryPersistence, restorePersistedQueryCache } from '../core/queries/persistence';
import { bindNativeQueryLifecycle, queryClient } from '../core/queries/queryClient';
import { setSoundAlert } from '../core/sound/soundAlert';
import { guestWordsAlong } from '../guest/wordsAlong';
import { appAlert } from '../ui/alerts';

setSoundAlert((message) => appAlert(ownText('无法播放', 'Can’t play this'), message));

/** Everything that screens rely on, in the order in which one needs the other. */
export function AppProviders({ children }: { children: ReactNode }) {
  useEffect(bindNativeQueryLifecycle, []);
  // The root still shows its splash, so stored answers are back before a screen asks for them.
  useEffect(() => {
    restorePersistedQueryCache(queryClient);
    return bindQueryPersistence(queryClient);
  }, []);

  return (
    <CoreProvider>
      <QueryClientProvider client={queryClient}>
        <AuthProvider bringAlong={guestWordsAlong}>
          <GuestLoginProvider>{children}</GuestLoginProvider>
        </AuthProvider>
      </QueryClientProvider>
    </CoreProvider>
  );
}
