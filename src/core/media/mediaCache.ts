import { isImageCached, prefetchImage as loadImage } from '../../platform/images';
import { resolveAudioUrl } from '../sound/audio';
import { resolveImageUrl } from './imageUrl';
import { getMediaCacheSnapshot, type MediaCacheRecord, type MediaKind, mergeMedia } from './mediaManifest';

interface MediaAsset {
  src?: string | null;
  kind: MediaKind;
}

const WORKERS = 4;

export function normalizeMediaUrl(value?: string | null, kind: MediaKind = 'other'): string | null {
  const wanted = value?.trim();
  if (!wanted) return null;
  if (kind === 'image') return resolveImageUrl(wanted) ?? null;
  return (kind === 'other' ? resolveImageUrl(wanted) : undefined) ?? resolveAudioUrl(wanted) ?? wanted;
}

async function imageRecord(url: string, source: string): Promise<MediaCacheRecord> {
  const base = { url, source, kind: 'image' as const };
  const prefetched = () => ({
    ...base,
    status: 'prefetched' as const,
    cachedAt: Date.now(),
    lastCheckedAt: Date.now(),
  });
  const failed = (error: string) => ({
    ...base,
    status: 'failed' as const,
    lastCheckedAt: Date.now(),
    error,
  });
  if (/^data:/i.test(url)) return prefetched();
  try {
    const loaded = await loadImage(url);
    return loaded || (await isImageCached(url).catch(() => false)) ? prefetched() : failed('图片预取失败');
  } catch (error) {
    return failed((error instanceof Error ? error.message : String(error ?? '')) || '缓存失败');
  }
}

const knownRecord = (url: string, source: string, kind: MediaKind): MediaCacheRecord => ({
  url,
  source,
  kind,
  status: 'metadata',
  lastCheckedAt: Date.now(),
});

/** Prefetches the images and remembers the other addresses without downloading them. */
export async function prefetchMediaAssets(assets: MediaAsset[]): Promise<MediaCacheRecord[]> {
  const wanted = new Map<string, { source: string; kind: MediaKind }>();
  for (const { src, kind } of assets) {
    const url = normalizeMediaUrl(src, kind);
    if (url && src && !wanted.has(url)) wanted.set(url, { source: src, kind });
  }
  const records = new Map<string, MediaCacheRecord>();
  const queue = [...wanted];
  async function work(): Promise<void> {
    for (let next = queue.shift(); next; next = queue.shift()) {
      const [url, { source, kind }] = next;
      records.set(url, kind === 'image' ? await imageRecord(url, source) : knownRecord(url, source, kind));
    }
  }
  await Promise.all(Array.from({ length: WORKERS }, work));
  return mergeMedia([...wanted.keys()].flatMap((url) => records.get(url) ?? []));
}

const mergeOne = (record: MediaCacheRecord): MediaCacheRecord | null => mergeMedia([record])[0] ?? null;

/** @public */
export async function prefetchImage(address: string): Promise<MediaCacheRecord | null> {
  const url = normalizeMediaUrl(address, 'image');
  return url ? mergeOne(await imageRecord(url, address)) : null;
}

/** @public */
export function registerRemoteMedia(address: string, kind: MediaKind = 'other'): MediaCacheRecord | null {
  const url = normalizeMediaUrl(address, kind);
  return url ? mergeOne(knownRecord(url, address, kind)) : null;
}

/** Remembers a file of the device that stands for the address. @public */
export function setLocalMediaUri(
  address: string,
  kind: MediaKind,
  localUri: string,
): MediaCacheRecord | null {
  const url = normalizeMediaUrl(address, kind);
  if (!url) return null;
  const now = Date.now();
  return mergeOne({
    url,
    source: address,
    kind,
    status: 'prefetched',
    localUri,
    cachedAt: now,
    lastCheckedAt: now,
  });
}

/** @public */
export function getCachedMediaUri(address: string, kind: MediaKind = 'other'): string | null {
  const url = normalizeMediaUrl(address, kind);
  return url && (getMediaCacheSnapshot()[url]?.localUri ?? url);
}
