import type { KeyValueStore } from './keyValueStore';
import { pageStorage } from './pageStorage.web';

/**
 * localStorage under one prefix. Reading never throws. A write that the browser refuses (full quota, private window)
 * throws, so that nobody takes the value for stored; the caller decides what that means.
 */
export function openKeyValueStore(id: string): KeyValueStore {
  const prefix = `${id}/`;
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };

  function getAllKeys(): string[] {
    const keys: string[] = [];
    for (let i = 0; i < pageStorage.length; i++) {
      const key = pageStorage.key(i);
      if (key?.startsWith(prefix)) keys.push(key.slice(prefix.length));
    }
    return keys;
  }

  return {
    getAllKeys,
    getString: (key) => pageStorage.getItem(prefix + key) ?? undefined,
    set(key, value) {
      pageStorage.setItem(prefix + key, value);
      tell(key);
    },
    remove(key) {
      pageStorage.removeItem(prefix + key);
      tell(key);
    },
    clearAll() {
      for (const key of getAllKeys()) {
        pageStorage.removeItem(prefix + key);
        tell(key);
      }
    },
    addOnValueChangedListener(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
}
