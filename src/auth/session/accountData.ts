import type { AuthUser } from '../../core/learner';
import { clearMediaCacheManifest } from '../../core/media/mediaManifest';
import { clearOfflinePackageManifests } from '../../core/queries/offlinePackages';
import { clearPersistedQueryCache } from '../../core/queries/persistence';
import { queryClient } from '../../core/queries/queryClient';
import { storage } from '../../core/storage/storage';
import { mobileUserCache } from '../../core/userCache';

/** One record that cannot be removed does not keep the others. */
function runEach(steps: (() => void)[]): void {
  for (const step of steps) {
    try {
      step();
    } catch {
      // The next sign-out or the next account comes by here again.
    }
  }
}

const serverData = [
  clearPersistedQueryCache,
  clearOfflinePackageManifests,
  clearMediaCacheManifest,
  () => mobileUserCache.clearAll(),
];

/** What the server has told and no screen shows; it can be asked again. */
export const clearServerData = (): void =>
  runEach([...serverData, () => queryClient.removeQueries({ type: 'inactive' })]);

/** Everything on this device that belongs to the account. Settings of the device stay. */
export const clearAccountData = (): void =>
  runEach([...serverData, () => storage.clearUserScoped(), () => queryClient.clear()]);

/**
 * Clears what another account has left behind, because its session got lost here or ended while this edition was
 * closed. Without a learner any account is another one.
 */
export function leaveOtherAccount(learner?: AuthUser): void {
  // Earlier versions told it only in the user cache.
  const account = storage.account() ?? mobileUserCache.getUserInfo<AuthUser>()?.id;
  if (account && account !== learner?.id) clearAccountData();
}

/** Makes the store the learner's. A guest's words stay; answers that nobody can tell whom they were for do not. */
export function takeStore(learner: AuthUser): void {
  leaveOtherAccount(learner);
  if (storage.account() === null) {
    runEach(serverData);
    mobileUserCache.setUserInfo(learner);
  }
  storage.writeFor(learner.id);
}
