import { useSyncExternalStore } from 'react';
import { APP_CONFIGS, type AppConfig, type AppVariant, getAppConfig } from '../../core/edition';
import { storage } from '../../core/storage/storage';
import { openLink } from '../../platform/systemLinks';

/** The other editions are hidden until they can be had in a store. */
const RECOMMENDED_APPS_ENABLED: boolean = false;

/** The other editions, while they are shown at all. */
export function recommendedSiblings(isEnabled = RECOMMENDED_APPS_ENABLED): AppConfig[] {
  const { variant } = getAppConfig();
  return isEnabled ? Object.values(APP_CONFIGS).filter((edition) => edition.variant !== variant) : [];
}

const SEEN_KEY = 'recommendedApps.seenSiblings';
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const variants = () => recommendedSiblings().map(({ variant }) => variant);

function markSeen(): void {
  storage.setItem(SEEN_KEY, variants().sort().join(','));
  for (const listener of listeners) listener();
}

/** Whether there is an edition that the learner has not been shown, and the way to note that all have been. */
export function useRecommendedAppsSeen() {
  const seen = useSyncExternalStore(subscribe, () => storage.getItem(SEEN_KEY) ?? '').split(',');
  return { hasUnseen: variants().some((variant) => !seen.includes(variant)), markSeen };
}

/** Opens the store's own app, or the store's web page if that is missing. If both fail, nothing happens. */
export async function openSiblingApp(variant: AppVariant): Promise<void> {
  const { appId } = APP_CONFIGS[variant];
  await openLink(`market://details?id=${appId}`)
    .catch(() => openLink(`https://play.google.com/store/apps/details?id=${appId}`))
    .catch(() => {});
}
