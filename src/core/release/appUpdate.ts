import { create } from 'zustand';
import { onAppActiveChange } from '../../platform/appState';
import { clientMetadata } from '../../platform/clientMetadata';
import { CLIENT_VERSION_FALLBACK } from '../api/apiConfig';
import { storage } from '../storage/storage';
import { type AppUpdateInfo, askLatestRelease, installedVersionCode } from './latestRelease';

export type { AppUpdateInfo } from './latestRelease';

export type UpdateDownload =
  | { phase: 'idle' | 'failed' }
  | { phase: 'downloading'; received: number; total: number }
  /** A package belongs to the version that it was downloaded for. */
  | { phase: 'ready'; path: string; versionCode: number };

type CheckResult = 'checking' | 'upToDate' | 'available' | 'failed';

export interface AppUpdateState {
  phase: 'idle' | CheckResult;
  info: AppUpdateInfo | null;
  skippedVersionCode: number;
  /** The learner has put the card away in this run. */
  cardDismissed: boolean;
  presented: 'none' | 'card' | 'notes';
  download: UpdateDownload;
  checkedAt: number;
  check(): Promise<CheckResult>;
  present(which: 'card' | 'notes'): void;
  dismiss(): void;
  skip(): void;
}

const SKIPPED_KEY = 'app-update-skipped-version-code';
const FOREGROUND_RECHECK_MS = 1_800_000;

export const useAppUpdate = create<AppUpdateState>((set, get) => ({
  phase: 'idle',
  info: null,
  skippedVersionCode: Number(storage.getItem(SKIPPED_KEY)) || 0,
  cardDismissed: false,
  presented: 'none',
  download: { phase: 'idle' },
  checkedAt: 0,

  async check() {
    if (get().phase === 'checking') return 'checking';
    const phase = installedVersionCode() === 0 ? 'failed' : await ask();
    set({ phase });
    return phase;
  },
  present(which) {
    if (get().info) set({ presented: which });
  },
  dismiss() {
    if (!get().info?.forceUpdate) set({ presented: 'none', cardDismissed: true });
  },
  skip() {
    const { info } = get();
    if (info?.forceUpdate) return;
    if (info) storage.setItem(SKIPPED_KEY, String(info.versionCode));
    set({ skippedVersionCode: info?.versionCode ?? 0, presented: 'none' });
  },
}));

async function ask(): Promise<CheckResult> {
  useAppUpdate.setState({ phase: 'checking' });
  try {
    const info = await askLatestRelease();
    const held = useAppUpdate.getState().info;
    const isAnother = Boolean(info && held && held.versionCode !== info.versionCode);
    useAppUpdate.setState({
      info,
      checkedAt: Date.now(),
      ...(isAnother && { cardDismissed: false, download: { phase: 'idle' } }),
    });
    return info ? 'available' : 'upToDate';
  } catch {
    return 'failed';
  }
}

/** The release that waits for the learner: a skipped one does not. */
export const pendingAppUpdate = ({ info, skippedVersionCode }: AppUpdateState): AppUpdateInfo | null =>
  info && (info.forceUpdate || info.versionCode !== skippedVersionCode) ? info : null;

export async function checkAndPresentAppUpdate(isCancelled = () => false): Promise<void> {
  await useAppUpdate.getState().check();
  const state = useAppUpdate.getState();
  const release = pendingAppUpdate(state);
  if (isCancelled() || !release) return;
  if (release.forceUpdate) state.present('notes');
  else if (state.presented === 'none' && !state.cardDismissed) state.present('card');
}

export function watchAppUpdatesOnForeground(): () => void {
  return onAppActiveChange((active) => {
    const { download, checkedAt } = useAppUpdate.getState();
    const isRecent = Date.now() - checkedAt < FOREGROUND_RECHECK_MS;
    if (active && download.phase !== 'downloading' && !isRecent) void checkAndPresentAppUpdate();
  });
}

export const installedVersionName = (fallback = CLIENT_VERSION_FALLBACK): string =>
  clientMetadata().versionName?.trim() || fallback;
