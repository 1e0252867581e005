import type { KeyValueStore } from './keyValueStore';
import { pageStorage } from './pageStorage.web';

const keysUnder = (prefix: string): string[] =>
  Array.from({ length: pageStorage.length }, (_, i) => pageStorage.key(i) ?? '')
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));

/** Earlier versions kept the records of all editions together. Each edition begins with a copy of these. */
function takeOver(shared: string, own: string): void {
  if (keysUnder(own).length > 0) return;
  for (const key of keysUnder(shared)) {
    try {
      pageStorage.setItem(own + key, pageStorage.getItem(shared + key) ?? '');
    } catch {
      // There may still be room for a smaller record.
    }
  }
}

const prefixOf = (id: string, edition: string) => `${id}:${edition}/`;

export const storedElsewhere = (id: string, edition: string, key: string): string | undefined =>
  pageStorage.getItem(prefixOf(id, edition) + key) ?? undefined;

/**
 * localStorage, with a prefix for each edition that the page can show. Reading never throws. Writing throws when the
 * browser refuses (full quota, private window), and the caller decides what that means. Before that, the record named
 * `expendable` makes room for the others.
 */
export function openKeyValueStore(
  id: string,
  edition: () => string | undefined,
  expendable?: string,
): KeyValueStore {
  const shared = `${id}/`;
  let opened = '';
  /** The store is opened before the page knows its edition. */
  function own(): string {
    const name = opened ? undefined : edition();
    if (name) {
      opened = prefixOf(id, name);
      takeOver(shared, opened);
    }
    return opened || shared;
  }

  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };
  function remove(key: string): void {
    pageStorage.removeItem(own() + key);
    // The shared copy goes too: after a sign-out, an edition that opens later must find nothing of the learner.
    pageStorage.removeItem(shared + key);
    tell(key);
  }

  /** All editions share the few megabytes of one page. */
  function makeRoom(): boolean {
    const found = keysUnder(id).filter((name) => name.endsWith(`/${expendable}`));
    for (const name of found) pageStorage.removeItem(id + name);
    return found.length > 0;
  }

  return {
    getAllKeys: () => keysUnder(own()),
    getString: (key) => pageStorage.getItem(own() + key) ?? undefined,
    set(key, value) {
      try {
        pageStorage.setItem(own() + key, value);
      } catch (error) {
        if (key === expendable || !makeRoom()) throw error;
        pageStorage.setItem(own() + key, value);
      }
      tell(key);
    },
    remove,
    clearAll: () => keysUnder(own()).forEach(remove),
    addOnValueChangedListener(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
}
