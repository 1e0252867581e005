import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../storage/storage';

const loader = vi.hoisted(() => ({
  loads: new Set<string>(),
  cached: new Set<string>(),
  running: 0,
  most: 0,
}));
vi.mock('../../platform/images', () => ({
  prefetchImage: async (url: string) => {
    loader.most = Math.max(loader.most, ++loader.running);
    await Promise.resolve();
    loader.running--;
    return loader.loads.has(url);
  },
  isImageCached: async (url: string) => loader.cached.has(url),
}));

const { resolveImageUrl } = await import('./imageUrl');
const { getCachedMediaUri, prefetchMediaAssets, setLocalMediaUri } = await import('./mediaCache');
const { clearMediaCacheManifest, getMediaCacheSnapshot } = await import('./mediaManifest');

const API = 'https://api.norvaword.example';
beforeEach(clearMediaCacheManifest);

test.each([
  ['uploads/a.png', `${API}/uploads/a.png`],
  ['/uploads/a.png', `${API}/uploads/a.png`],
  [' /api/avatar/1 ', `${API}/bff/mobile/api/avatar/1`],
  ['/api/../secret', undefined],
  ['http://anywhere.example/a.png', 'http://anywhere.example/a.png'],
  ['  ', undefined],
])('the picture %j is loaded from %s', (value, address) => {
  expect(resolveImageUrl(value)).toBe(address);
});

test('a list loads its pictures four at a time and only remembers its sounds', async () => {
  const pictures = Array.from({ length: 9 }, (_, i) => `https://media.norvaword.example/${i}.png`);
  loader.loads = new Set(pictures.slice(0, 7));
  loader.cached = new Set(pictures.slice(7, 8));
  const records = await prefetchMediaAssets([
    { src: 'clips/1.mp3', kind: 'audio' },
    ...pictures.map((src) => ({ src, kind: 'image' as const })),
    { src: '/clips/1.mp3', kind: 'audio' },
  ]);
  expect(records.map(({ status }) => status)).toEqual(['metadata', ...Array(8).fill('prefetched'), 'failed']);
  expect(loader.most).toBe(4);
  expect(JSON.parse(storage.getItem('media-cache-manifest:v1') ?? '')).toEqual(getMediaCacheSnapshot());
});

test('a file of the device stands for its address until everything is forgotten', async () => {
  setLocalMediaUri('clips/1.mp3', 'audio', 'file:///1.mp3');
  await prefetchMediaAssets([{ src: 'clips/1.mp3', kind: 'audio' }]);
  expect(getCachedMediaUri('clips/1.mp3', 'audio')).toBe('file:///1.mp3');
  clearMediaCacheManifest();
  expect(storage.getItem('media-cache-manifest:v1')).toBeNull();
  expect(getCachedMediaUri('clips/1.mp3', 'audio')).toBe(`${API}/clips/1.mp3`);
});
