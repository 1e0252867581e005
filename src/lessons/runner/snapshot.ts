import * as v from 'valibot';
import { storage } from '../../core/storage/storage';
import { readJson, writeJson } from '../../core/storage/storedJson';

/**
 * Where a lesson was left; null when nothing is stored. A stored text may hold anything, so each field is checked:
 * one that does not fit reads as its `v.fallback`, and without one the whole snapshot counts as none.
 */
export function readSnapshot<Entries extends v.ObjectEntries>(
  key: string,
  schema: v.ObjectSchema<Entries, undefined>,
): v.InferOutput<typeof schema> | null {
  if (storage.getItem(key) === null) return null;
  const read = v.safeParse(schema, Object(readJson(key)));
  return read.success ? read.output : null;
}

/** Answers whether the device kept it. */
export const writeSnapshot = (key: string, value: object): boolean => writeJson(key, value);

export const removeSnapshot = (key: string): void => storage.removeItem(key);
