import { storage } from './storage';

/** A stored record, or null when nothing readable is there. Check its shape before relying on it. */
export function readJson(key: string): unknown {
  const text = storage.getItem(key);
  if (!text) return null;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return null;
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A stored table of records, without whatever in it is none; empty when nothing readable is there. */
export function readTable<T extends object>(key: string): Record<string, T> {
  const stored = readJson(key);
  if (isRecord(stored)) {
    return Object.fromEntries(Object.entries(stored).filter(([, record]) => isRecord(record)));
  }
  storage.removeItem(key);
  return {};
}

export const writeJson = (key: string, value: unknown): boolean =>
  storage.setItem(key, JSON.stringify(value));
