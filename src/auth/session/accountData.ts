import type { AuthUser } from '../../core/learner';
import { clearMediaCacheManifest } from '../../core/media/mediaManifest';
import { clearOfflinePackageManifests } from '../../core/queries/offlinePackages';
import { clearPersistedQueryCache } from '../../core/queries/persistence';
import { queryClient } from '../../core/queries/queryClient';
import { storage } from '../../core/storage/storage';
import { mobileUserCache } from '../../core/userCache';

/** Runs every step: a record that cannot be removed must not keep the others. */
function runEach(steps: (() => void)[]): void {
  for (const step of steps) {
    try {
      step();
    } catch {
      // The next sign-out or sign-in tries again.
    }
  }
}

const serverData = [
  clearPersistedQueryCache,
  clearOfflinePackageManifests,
  clearMediaCacheManifest,
  () => mobileUserCache.clearAll(),
];

/** Drops the server's answers that no screen shows; they can be asked for again. */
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
  // Earlier versions stored the account only in the user cache.
  const account = storage.account() ?? mobileUserCache.getUserInfo<AuthUser>()?.id;
  if (account && account !== learner?.id) clearAccountData();
}

/** Assigns the store to the learner. A guest's words stay; cached answers that may belong to somebody else go. */
export function takeStore(learner: AuthUser): void {
  leaveOtherAccount(learner);
  if (storage.account() === null) {
    runEach(serverData);
    mobileUserCache.setUserInfo(learner);
  }
  storage.writeFor(learner.id);
}
