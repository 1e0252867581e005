import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openKeyValueStore } from '../../platform/keyValueStore';
import { mmkv, SERVER_ANSWERS_KEY, storage } from './storage';

beforeEach(() => {
  storage.clear();
  storage.writeFor(null);
});
afterEach(() => void vi.restoreAllMocks());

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

test('once another tab has signed the learner out, nothing of them comes back', () => {
  storage.writeFor('7');
  expect(storage.setItem('run', 'v')).toBe(true);
  // The other tab clears the store that both share, and somebody else signs in there.
  mmkv.clearAll();
  expect(storage.setItem('run', 'v')).toBe(false);
  mmkv.set('signed-in-account', '8');
  expect([storage.setItem('run', 'v'), storage.setItem('display-locale', 'en')]).toEqual([false, true]);
  expect(storage.getItem('run')).toBeNull();
});

test('in a full browser, answers of the server make room for what a learner did, in whatever edition', () => {
  const room = 400;
  const put = localStorage.setItem.bind(localStorage);
  vi.spyOn(localStorage, 'setItem').mockImplementation((key, value) => {
    const held = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i) ?? '');
    const used = held.reduce((sum, name) => sum + (localStorage.getItem(name)?.length ?? 0), 0);
    if (used + value.length > room) throw new DOMException('full', 'QuotaExceededError');
    put(key, value);
  });
  const thai = openKeyValueStore('norvaword-secure-v1', () => 'thai');
  thai.set(SERVER_ANSWERS_KEY, 'x'.repeat(300));
  expect(storage.setItem(SERVER_ANSWERS_KEY, 'x'.repeat(300))).toBe(false);
  expect(storage.setItem('run', 'x'.repeat(200))).toBe(true);
  expect(storage.setItem('another', 'x'.repeat(300))).toBe(false);
  expect([thai.getAllKeys(), mmkv.getAllKeys()]).toEqual([[], ['run']]);
});

test('in a browser each edition keeps its own records, and takes over what all of them shared before', () => {
  localStorage.setItem('store/theme', 'dark');
  localStorage.setItem('store/run', 'bon');
  const [french, german] = ['french', 'german'].map((edition) => openKeyValueStore('store', () => edition));
  french?.set('run', 'merci');
  expect([german?.getString('theme'), german?.getString('run')]).toEqual(['dark', 'bon']);
  german?.set('run', 'danke');
  expect(french?.getString('run')).toBe('merci');

  // Signed out in one edition, signed out in all.
  french?.remove('run');
  expect(openKeyValueStore('store', () => 'thai').getAllKeys()).toEqual(['theme']);
});

test('what the learner has in another edition can be read, and nothing of anybody else', () => {
  const thai = openKeyValueStore('norvaword-secure-v1', () => 'thai');
  thai.set('bookmarks', '["1"]');
  storage.writeFor('7');
  expect(storage.getItemOf('thai', 'bookmarks')).toBeNull();
  thai.set('signed-in-account', '7');
  expect(storage.getItemOf('thai', 'bookmarks')).toBe('["1"]');
});
