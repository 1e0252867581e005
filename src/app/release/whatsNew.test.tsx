import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../core/storage/storage';

const host = vi.hoisted(() => ({ versionName: '1.1.1' as string | undefined }));
vi.mock('../../platform/clientMetadata', () => ({ clientMetadata: () => host }));

const { markWhatsNewSeen, shouldPresentWhatsNew } = await import('./whatsNew');

beforeEach(() => {
  storage.clear();
  host.versionName = '1.1.1';
});

test('the news of a release show until they are seen, and again after a sign-out', () => {
  expect([shouldPresentWhatsNew(false), shouldPresentWhatsNew(false)]).toEqual([true, true]);
  markWhatsNewSeen();
  expect(shouldPresentWhatsNew(false)).toBe(false);
  storage.clearUserScoped();
  expect(shouldPresentWhatsNew(false)).toBe(true);
});

test('whoever has just been through the first run never gets them', () => {
  expect([shouldPresentWhatsNew(true), shouldPresentWhatsNew(false)]).toEqual([false, false]);
});

test('another release has no news, and does not count these as seen', () => {
  host.versionName = undefined;
  expect(shouldPresentWhatsNew(true)).toBe(false);
  host.versionName = '1.1.1';
  expect(shouldPresentWhatsNew(false)).toBe(true);
});
