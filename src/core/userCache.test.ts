import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { storage } from './storage/storage';
import { mobileUserCache as cache } from './userCache';

const DAY = 24 * 60 * 60 * 1000;
const stored = () => JSON.parse(storage.getItem('user_cache') ?? 'null');

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  cache.clearAll();
});
afterEach(() => vi.useRealTimers());

test('an entry lasts 30 days and leaves with the next write', () => {
  cache.setUserInfo({ id: '7' });
  cache.setVocabularyBookProgress('7', 'kr', 'a', 3);
  vi.advanceTimersByTime(30 * DAY);
  expect(cache.getUserInfo()).toEqual({ id: '7' });
  vi.advanceTimersByTime(1);
  expect(cache.getUserInfo()).toBeNull();
  expect(stored()).toHaveProperty('userInfo');
  cache.setWordCourseList('kr', []);
  expect(stored()).not.toHaveProperty('userInfo');
  expect(cache.getVocabularyBookProgress('7', 'kr', 'a')).toBe(3);
});

test('clearing reaches one book, one learner or all', () => {
  const fill = () => {
    for (const [user, language] of [
      ['1', ''],
      ['1', 'kr'],
      ['12', 'kr'],
    ] as const) {
      cache.setVocabularyBook(user, language, `${user}${language}`);
    }
  };
  const left = () => Object.keys(stored().vocabularyBooks ?? {});
  fill();
  expect(cache.getVocabularyBook('1', '')).toBe('1');
  cache.clearVocabularyBook('1', 'kr');
  expect(left()).toEqual(['1_default', '12_kr']);
  fill();
  cache.clearVocabularyBook('1');
  expect(left()).toEqual(['12_kr']);
  cache.clearVocabularyBook();
  expect(left()).toEqual([]);
});

test.each(['enc:v1:sealed', 'no JSON', 'null'])('what reads "%s" counts as empty', (text) => {
  storage.setItem('user_cache', text);
  expect(cache.getUserInfo()).toBeNull();
  cache.migrateOldCache();
  expect(storage.getItem('user_cache')).toBeNull();
});

test('the refresh token of an earlier version goes, the rest stays', () => {
  cache.setUserInfo({ id: '7' });
  const older = { ...stored(), refreshToken: 'secret', vocabularyBooks: null };
  storage.setItem('user_cache', JSON.stringify(older));
  cache.migrateOldCache();
  expect(stored()).not.toHaveProperty('refreshToken');
  expect(cache.getUserInfo()).toEqual({ id: '7' });
});

test('a device without room does not go on telling what was true before', () => {
  cache.setUserInfo({ id: '7' });
  vi.spyOn(storage, 'setItem').mockReturnValueOnce(false);
  cache.setUserInfo({ id: '8' });
  expect(cache.getUserInfo()).toBeNull();
});
