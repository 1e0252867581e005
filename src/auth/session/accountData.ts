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
