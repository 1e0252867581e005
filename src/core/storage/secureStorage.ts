import { credentialStore } from '../../platform/credentialStore';

/** The device has thrown away the key behind an entry: what it held is lost, the entry can be written anew. */
function isKeyInvalidated(error: unknown): boolean {
  const text = error instanceof Error ? error.message : String(error);
  return /permanently invalidated|CryptoFailedException|KeyStore/i.test(text);
}

const reset = (service: string) => credentialStore.reset(service).catch(() => {});

async function write(service: string, secret: string): Promise<void> {
  if (!(await credentialStore.set(service, secret))) {
    throw new Error(`Unable to persist secure value for ${service}`);
  }
}

export const secureStorage = {
  async getItem(service: string): Promise<string | null> {
    try {
      return await credentialStore.get(service);
    } catch (error) {
      if (!isKeyInvalidated(error)) throw error;
      await reset(service);
      return null;
    }
  },

  async setItem(service: string, secret: string): Promise<void> {
    try {
      await write(service, secret);
    } catch (error) {
      if (!isKeyInvalidated(error)) throw error;
      await reset(service);
      await write(service, secret);
    }
  },

  async removeItem(service: string): Promise<void> {
    try {
      await credentialStore.reset(service);
    } catch (error) {
      if (!isKeyInvalidated(error)) throw error;
    }
  },
};
