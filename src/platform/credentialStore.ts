import * as Keychain from 'react-native-keychain';

/** One secret a service, readable only while the device is unlocked and on this device only. */
export const credentialStore = {
  async get(service: string): Promise<string | null> {
    const entry = await Keychain.getGenericPassword({ service });
    return entry ? entry.password : null;
  },

  async set(service: string, secret: string): Promise<boolean> {
    const stored = await Keychain.setGenericPassword(service, secret, {
      service,
      accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
    return Boolean(stored);
  },

  async reset(service: string): Promise<void> {
    await Keychain.resetGenericPassword({ service });
  },
};
