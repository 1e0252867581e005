import { localAddress } from './localAddress.web';
import type { SecureMediaCache } from './secureMediaCache';

const fetched = new Map<string, string>();

const browserCache: SecureMediaCache = {
  async fetchAuthenticated(url, accessToken) {
    const held = fetched.get(url);
    if (held) return held;
    const response = await fetch(localAddress(url), {
      headers: { Authorization: `Bearer ${accessToken}` },
      credentials: 'omit',
      redirect: 'error',
    });
    if (!response.ok) throw new Error(`Media answered ${response.status}`);
    const address = URL.createObjectURL(await response.blob());
    fetched.set(url, address);
    return address;
  },
  async clear() {
    for (const address of fetched.values()) URL.revokeObjectURL(address);
    fetched.clear();
  },
  createRecordingFile: async () => `recording/${crypto.randomUUID()}`,
  removeRecordingFile: async () => {},
};

export const secureMediaCache = (): SecureMediaCache | null => browserCache;
