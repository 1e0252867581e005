import { storage } from './storage';

/** What a stored text holds, or null when it cannot be read. Check its shape before relying on it. */
export function parseJson(text: string | null): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return null;
  }
}

export const readJson = (key: string): unknown => parseJson(storage.getItem(key));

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
