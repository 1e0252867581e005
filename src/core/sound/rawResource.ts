import { getAppConfig } from '../edition';

const isUri = (value: string) => /^([a-z][a-z0-9+.-]*:|\/)/i.test(value);

/** The name under which the app package holds the clip, or null for an address that leads elsewhere. */
export function rawResourceName(value?: string | null): string | null {
  const wanted = value?.trim() ?? '';
  const path = wanted.split(/[?#]/, 1)[0] ?? '';
  const name = isUri(wanted) ? /^android\.resource:\/\/[^/]+\/raw\/([^/]+)$/i.exec(path)?.[1] : path;
  return name?.replace(/\.[a-z0-9]+$/i, '') || null;
}

export function rawAudioUri(value?: string | null): string | null {
  const wanted = value?.trim() ?? '';
  if (isUri(wanted)) return wanted;
  const name = rawResourceName(wanted);
  return name && `android.resource://${getAppConfig().appId}/raw/${name}`;
}
