import { expect, test } from 'vitest';
import { storage } from '../../../core/storage/storage';
import { readStickerWallSnapshot } from './useStickerWall';

test('a stored wall that cannot be read is dropped; new tiers are never celebrated from one', () => {
  const key = 'sticker.wall.snapshot.v1:7';
  storage.setItem(key, '{"series":');
  expect([readStickerWallSnapshot('7'), storage.getItem(key)]).toEqual([undefined, null]);
  storage.setItem(key, JSON.stringify({ series: [], celebrations: [{ series: 'vocab', toTier: 1 }] }));
  expect(readStickerWallSnapshot('7')?.celebrations).toEqual([]);
});
