import type { KeyValueStore } from './keyValueStore';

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
    for (let i = 0; i < localStorage.length; i++) {
      const key = localStorage.key(i);
      if (key?.startsWith(prefix)) keys.push(key.slice(prefix.length));
    }
    return keys;
  }

  return {
    getAllKeys,
    getString: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set(key, value) {
      localStorage.setItem(prefix + key, value);
      tell(key);
    },
    remove(key) {
      localStorage.removeItem(prefix + key);
      tell(key);
    },
    clearAll() {
      for (const key of getAllKeys()) {
        localStorage.removeItem(prefix + key);
        tell(key);
      }
    },
    addOnValueChangedListener(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
}
