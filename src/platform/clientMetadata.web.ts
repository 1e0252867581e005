import type { ClientMetadata } from './clientMetadata';
import { pageStorage } from './pageStorage.web';

const KEY = 'norvaword-installation';
let made: string | undefined;

/** The id lies outside the client's own store, which may be emptied while the installation stays the same. */
function installationId(): string {
  made ??= pageStorage.getItem(KEY) ?? undefined;
  if (!made) {
    made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
      byte.toString(16).padStart(2, '0'),
    ).join('');
    try {
      pageStorage.setItem(KEY, made);
    } catch {
      // A full store: the id then lasts as long as the page.
    }
  }
  return made;
}

export const clientMetadata = (): ClientMetadata => ({
  installationId: installationId(),
  flavour: 'web',
  versionName: __APP_VERSION__,
  versionCode: 16,
  storeChannel: 'direct',
});
