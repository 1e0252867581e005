import * as Keychain from 'react-native-keychain';

/** Secrets as they lie in the keychain: some phones take a second or two to read one. */
const known = new Map<string, string>();
let last: Promise<unknown> = Promise.resolve();

/** One task after another, so that nothing is read while it changes. Android itself removes an entry without waiting. */
function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = last.then(task);
  last = result.catch(() => {});
  return result;
}

/** One secret a service, readable only while the device is unlocked and on this device only. */
export const credentialStore = {
  get: (service: string): Promise<string | null> =>
    inTurn(async () => {
      const held = known.get(service);
      if (held !== undefined) return held;
      const entry = await Keychain.getGenericPassword({ service });
      if (!entry) return null;
      known.set(service, entry.password);
      return entry.password;
    }),

  set: (service: string, secret: string): Promise<boolean> =>
    inTurn(async () => {
      // Whatever comes of it, the next read asks the keychain.
      known.delete(service);
      const stored = await Keychain.setGenericPassword(service, secret, {
        service,
        accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
      });
      return Boolean(stored);
    }),

  reset: (service: string): Promise<void> =>
    inTurn(async () => {
      known.delete(service);
      await Keychain.resetGenericPassword({ service });
    }),
};
