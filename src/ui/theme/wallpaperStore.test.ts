/*
 * Plays several app starts in a row by loading the store module anew over the same storage. The
 * store picks its pictures while its module is evaluated, so a second start needs a second
 * evaluation.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../core/storage/storage';

const KEYS = {
  light: 'wallpaper-light-selection',
  dark: 'wallpaper-dark-selection',
  rotation: 'wallpaper-rotates-on-launch',
};

/** The selection of a fresh start over what the last one has stored. */
async function start() {
  // Drops the loaded modules, so the edition has to be activated again before the store is
  // imported.
  vi.resetModules();
  (await import('../../core/edition')).activateAppVariant('korean');
  const { useWallpaperStore } = await import('./wallpaperStore');
  // Reads the state at each call, whereas the returned `store` is a snapshot whose actions still
  // work on the live store.
  const chosen = () => {
    const { lightSelectionID, darkSelectionID } = useWallpaperStore.getState();
    return [lightSelectionID, darkSelectionID];
  };
  return { store: useWallpaperStore.getState(), chosen };
}

beforeEach(() => storage.clear());

test('each start shows the next pictures, from the last back to the first', async () => {
  // Nothing is stored, so both lists count from their first picture and the start moves them to
  // the second.
  expect((await start()).chosen()).toEqual(['cherry-dawn', 'pine-moon']);
  expect((await start()).chosen()).toEqual(['bamboo-mist', 'aurora-lake']);
  // The last of the nine light pictures: (8 + 1) % 9 is 0, so the next start wraps round.
  storage.setItem(KEYS.light, 'cloud-highlands');
  expect((await start()).chosen()).toEqual(['meadow-morning', 'rain-cliffs']);
});

test('a picture chosen by hand stays, and rotation can be taken up again', async () => {
  const { store, chosen } = await start();
  const { optionById } = await import('./wallpapers');
  store.select(optionById(false, 'lake-reeds'), false);
  expect(storage.getItem(KEYS.rotation)).toBe('0');
  expect((await start()).chosen()).toEqual(['lake-reeds', 'pine-moon']);

  // This is still the store of the first start, which also holds 'lake-reeds' and 'pine-moon';
  // both lists move on at once.
  store.setRotationEnabled(true);
  expect(chosen()).toEqual(['snow-pines', 'aurora-lake']);
  expect(storage.getItem(KEYS.light)).toBe('snow-pines');
  store.setRotationEnabled(false);
  expect(chosen()).toEqual(['snow-pines', 'aurora-lake']);
});

test('an unknown stored picture reads as the first', async () => {
  storage.setItem(KEYS.dark, 'gone');
  // With rotation on, the start would step past the first picture and hide the fallback.
  storage.setItem(KEYS.rotation, '0');
  expect((await start()).chosen()).toEqual(['meadow-morning', 'moon-lake']);
});
