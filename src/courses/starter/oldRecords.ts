import { storage } from '../../core/storage/storage';

// What older installs have stored may be of any shape.

export function parsed(text: string | null): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** The texts of a list; what is no list has none. */
export const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'string' && item !== '') : [];

export const storedTexts = (key: string): string[] => textsOf(parsed(storage.getItem(key)));

/** Lists by the name of their stage. */
export function stagesOf(value: unknown): [stage: string, ids: string[]][] {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return [];
  return Object.entries(value).map(([stage, ids]) => [stage, textsOf(ids)]);
}
