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

export const writeJson = (key: string, value: unknown): boolean =>
  storage.setItem(key, JSON.stringify(value));
