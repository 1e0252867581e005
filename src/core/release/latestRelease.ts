import { clientMetadata } from '../../platform/clientMetadata';
import { getStoreChannel } from '../device/storeChannel';
import { getAppConfig } from '../edition';
import { getPublic } from '../endpoints/publicRequest';
import { queryString } from '../endpoints/queryString';

export interface AppUpdateInfo {
  versionName: string;
  versionCode: number;
  notes: string[];
  sizeMb?: number;
  downloadUrl?: string;
  /** The learner cannot put this release off. */
  forceUpdate: boolean;
}

type ReleaseReply = Partial<AppUpdateInfo> & { hasUpdate?: boolean };

/** The build number, or 0 when the host does not tell it. */
export const installedVersionCode = (): number => Number(clientMetadata().versionCode) || 0;

/** A newer release for this edition, channel and build, or null; rejects when there was no answer. */
export async function askLatestRelease(): Promise<AppUpdateInfo | null> {
  const reply = await getPublic<ReleaseReply>(
    `/api/app/releases/latest${queryString({
      platform: 'android',
      variant: getAppConfig().variant,
      channel: getStoreChannel(),
      versionCode: installedVersionCode(),
    })}`,
  );
  if (reply.success !== true || !reply.data) throw new Error(reply.message);
  const { hasUpdate, versionName, versionCode, notes, sizeMb, downloadUrl, forceUpdate } = reply.data;
  if (!hasUpdate || !versionName || !versionCode) return null;
  return {
    versionName,
    versionCode,
    notes: notes ?? [],
    sizeMb: sizeMb || undefined,
    downloadUrl: downloadUrl || undefined,
    forceUpdate: forceUpdate === true,
  };
}
