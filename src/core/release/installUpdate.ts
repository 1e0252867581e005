import {
  type AppUpdateInstaller,
  appUpdateInstaller,
  onUpdateProgress,
} from '../../platform/appUpdateInstaller';
import { openLink } from '../../platform/systemLinks';
import { getStoreChannel } from '../device/storeChannel';
import { getAppConfig } from '../edition';
import { type AppUpdateInfo, useAppUpdate } from './appUpdate';

const setDownload = (download: ReturnType<typeof useAppUpdate.getState>['download']) =>
  useAppUpdate.setState({ download });

const isSecure = (address?: string): address is string => Boolean(address?.startsWith('https://'));

/** Only a package from outside of any store may bring its own update. */
export const canInstallInApp = ({ downloadUrl }: AppUpdateInfo): boolean =>
  appUpdateInstaller()?.supported === true && getStoreChannel() === 'direct' && isSecure(downloadUrl);

export const cancelInAppDownload = (): void => appUpdateInstaller()?.cancel();

/** Answers where the package lies, or why there is none. */
async function downloadPackage(
  installer: AppUpdateInstaller,
  url: string,
  versionCode: number,
): Promise<{ path: string } | { problem: 'cancelled' | 'invalid' | 'failed' }> {
  setDownload({ phase: 'downloading', received: 0, total: 0 });
  const forget = onUpdateProgress(({ received, total }) => {
    if (useAppUpdate.getState().download.phase === 'downloading') {
      setDownload({ phase: 'downloading', received, total });
    }
  });
  try {
    const path = await installer.download(url, versionCode);
    // A newer release may have been found meanwhile; this package is not its own.
    const isWanted = useAppUpdate.getState().info?.versionCode === versionCode;
    setDownload(isWanted ? { phase: 'ready', path, versionCode } : { phase: 'idle' });
    return isWanted ? { path } : { problem: 'cancelled' };
  } catch (error) {
    const code = (error as { code?: unknown } | null)?.code;
    setDownload({ phase: code === 'E_CANCELLED' ? 'idle' : 'failed' });
    if (code === 'E_CANCELLED') return { problem: 'cancelled' };
    return { problem: code === 'E_APK_INVALID' ? 'invalid' : 'failed' };
  } finally {
    forget();
  }
}

/** "started", "cancelled", "invalid", "failed" or what the system's installer says, such as "permission". */
export async function installInApp({ downloadUrl, versionCode }: AppUpdateInfo): Promise<string> {
  const installer = appUpdateInstaller();
  if (!installer || !downloadUrl) return 'failed';
  const { download } = useAppUpdate.getState();
  if (download.phase === 'downloading') return 'started';

  const isReady = download.phase === 'ready' && download.versionCode === versionCode;
  const found = isReady ? download : await downloadPackage(installer, downloadUrl, versionCode);
  if ('problem' in found) return found.problem;
  try {
    return await installer.install(found.path);
  } catch {
    setDownload({ phase: 'idle' });
    return 'failed';
  }
}

const opens = (address: string): Promise<boolean> =>
  openLink(address).then(
    () => true,
    () => false,
  );

export async function openStoreListing(): Promise<boolean> {
  const { appId } = getAppConfig();
  if (await opens(`market://details?id=${appId}`)) return true;
  return getStoreChannel() === 'play' && opens(`https://play.google.com/store/apps/details?id=${appId}`);
}

export const openAppUpdate = async ({ downloadUrl }: AppUpdateInfo): Promise<boolean> =>
  (isSecure(downloadUrl) && (await opens(downloadUrl))) || openStoreListing();
