import { storage } from '../storage/storage';
import { readTable, writeJson } from '../storage/storedJson';

export type MediaKind = 'image' | 'audio' | 'video' | 'playlist' | 'other';

export interface MediaCacheRecord {
  /** The address as the client loads it; the key of the record. */
  url: string;
  /** The address as the server gave it. */
  source?: string;
  kind: MediaKind;
  /** "metadata": known, not downloaded. */
  status: 'metadata' | 'prefetched' | 'failed';
  localUri?: string;
  cachedAt?: number;
  lastCheckedAt: number;
  error?: string;
}

type Manifest = Record<string, MediaCacheRecord>;

const KEY = 'media-cache-manifest:v1';

let manifest: Manifest | undefined;
const listeners = new Set<() => void>();

function replace(next: Manifest): void {
  manifest = next;
  for (const listener of listeners) listener();
}

export function getMediaCacheSnapshot(): Manifest {
  manifest ??= readTable<MediaCacheRecord>(KEY);
  return manifest;
}

/** @public */
export function subscribeMediaCache(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Lays the records over those already held, in one write. Only the error of before does not outlive its record. */
export function mergeMedia(records: MediaCacheRecord[]): MediaCacheRecord[] {
  const next = { ...getMediaCacheSnapshot() };
  const merged = records.map((record) => {
    const whole = { ...next[record.url], ...record, error: record.error };
    next[record.url] = whole;
    return whole;
  });
  writeJson(KEY, next);
  replace(next);
  return merged;
}

export function clearMediaCacheManifest(): void {
  storage.removeItem(KEY);
  replace({});
}
