import { beforeEach, expect, test } from 'vitest';
import { mmkv, storage } from './storage';

beforeEach(() => storage.clear());

test('signing out keeps the device, not the learner', () => {
  for (const key of [
    'display-locale',
    'academy-account:guest:x',
    'onboarding-done',
    'user_cache',
    'onboarding-done-user-id',
  ]) {
    storage.setItem(key, 'v');
  }
  storage.clearUserScoped();
  expect(mmkv.getAllKeys().sort()).toEqual(['academy-account:guest:x', 'display-locale', 'onboarding-done']);
});

test('a deleted account takes its own records along, nobody else’s', () => {
  const kept = { 'academy-account:77:a': 'v', 'academy-legacy-owner:theirs': '8', theirs: 'v' };
  const gone = {
    'academy-account:7:a': 'v',
    'sticker.wall.snapshot.v1:7': 'v',
    'academy-legacy-owner:mine': '7',
    mine: 'v',
  };
  for (const [key, value] of Object.entries({ ...kept, ...gone })) storage.setItem(key, value);
  storage.clearDeletedAccount('');
  expect(mmkv.getAllKeys()).toHaveLength(7);
  storage.clearDeletedAccount('7');
  expect(mmkv.getAllKeys().sort()).toEqual(Object.keys(kept).sort());
});
