import { getAppConfig } from '../../../core/edition';
import type { UiLocale } from '../../../core/language';
import { editionName } from '../../../i18n/editionName';
import type { Translate } from '../../../i18n/uiLocale';

export interface SignedInDevice {
  id: string;
  name: string;
  platform: string;
  model: string;
  hardwareModel: string | null;
  osVersion: string;
  appVariant: string;
  appVersion: string;
  lastSeenAt: string | null;
  authorizedAt: string | null;
  isCurrent: boolean;
}

export const currentPlatformLabel = 'Android';
/** On this platform an account may be signed in on as many devices as its owner likes. */
export const deviceLimitUnlimited = true;

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** A device from the server's answer; older servers use other names for some members. */
export function normalizeDevice(record: Record<string, unknown>): SignedInDevice {
  return {
    id: textOf(record.id),
    name: textOf(record.name),
    platform: textOf(record.platform) || 'ios',
    model: textOf(record.model),
    hardwareModel: textOf(record.hardwareModel) || null,
    osVersion: textOf(record.osVersion),
    appVariant: textOf(record.appVariant),
    appVersion: textOf(record.appVersion),
    lastSeenAt: textOf(record.lastSeenAt) || textOf(record.lastActiveAt) || null,
    authorizedAt: textOf(record.authorizedAt) || null,
    isCurrent: Boolean(record.isCurrent ?? record.current),
  };
}

const PLATFORMS: Record<string, string> = { android: 'Android', macos: 'macOS' };

const platformLabel = ({ platform }: SignedInDevice): string =>
  platform === '' ? currentPlatformLabel : (PLATFORMS[platform.toLowerCase()] ?? 'iOS');

export const deviceName = (device: SignedInDevice, t: Translate): string =>
  device.name || device.model || t('profile.dev.iosDevice', { platform: platformLabel(device) });

export function deviceDetail(device: SignedInDevice, locale: UiLocale): string {
  const { hardwareModel, model, osVersion, appVariant, appVersion } = device;
  const platform = platformLabel(device);
  const app = appVariant === getAppConfig().variant ? editionName(locale) : appVariant;
  const parts = [
    hardwareModel || model,
    // Clients that do not know the version send 0.
    osVersion && osVersion !== '0' && `${platform} ${osVersion}`,
    app || `${platform} App`,
    appVersion && `v${appVersion}`,
  ];
  return parts.filter(Boolean).join(' · ');
}
