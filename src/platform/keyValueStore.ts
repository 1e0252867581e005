import { createMMKV } from 'react-native-mmkv';

export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clearAll(): void;
  getAllKeys(): string[];
  addOnValueChangedListener(listener: (key: string) => void): { remove(): void };
}

export function openKeyValueStore(id: string): KeyValueStore {
  return createMMKV({ id });
}
