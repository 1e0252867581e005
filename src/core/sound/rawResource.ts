import { getAppConfig } from '../edition';

const isUri = (value: string) => /^([a-z][a-z0-9+.-]*:|\/)/i.test(value);

/** The name under which the app package holds the clip, or null for an address that leads elsewhere. */
export function getAndroidRawResourceName(value: string): string | null {
  const path = value.split(/[?#]/, 1)[0] ?? '';
  const name = isUri(value) ? /^android\.resource:\/\/[^/]+\/raw\/([^/]+)$/i.exec(path)?.[1] : path;
  return name?.replace(/\.[a-z0-9]+$/i, '') || null;
}

/** The address under which the shared player finds the clip. */
export function resolveRawAudioUri(value?: string | null): string | null {
  const address = value?.trim() ?? '';
  if (!address || isUri(address)) return address || null;
  const name = getAndroidRawResourceName(address);
  return name && `android.resource://${getAppConfig().appId}/raw/${name}`;
}
