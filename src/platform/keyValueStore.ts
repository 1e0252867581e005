import { createMMKV } from 'react-native-mmkv';

export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clearAll(): void;
  getAllKeys(): string[];
  addOnValueChangedListener(listener: (key: string) => void): { remove(): void };
}

/** On a phone each edition is an app with a store of its own, which has room for everything. */
export function openKeyValueStore(
  id: string,
  _edition: () => string | undefined,
  _expendable?: string,
): KeyValueStore {
  return createMMKV({ id });
}

/** What another edition keeps in its store of this name. On a phone nobody can read that of another app. */
export const storedElsewhere = (_id: string, _edition: string, _key: string): string | undefined => undefined;
