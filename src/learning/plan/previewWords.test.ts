import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clearGuestHandwritingProgress } from '../../core/storage/guestHandwriting';
import { storage } from '../../core/storage/storage';
import { wholeBook } from '../../dictionary/wholeBookFixture';
import {
  consumeGuestHandwriting,
  countedFirst,
  guestHandwritingRemaining,
} from '../../guest/handwritingAllowance';
import { isKoreanGuestBook, isKoreanStarterBook } from '../../guest/starterBook';
import { rateStarterGuestWord, starterGuestProgress } from '../../guest/starterProgress';
import {
  guestPreviewSeeds,
  guestPreviewSeedsForLang,
  guestWordDetail,
  multilingualGuestWords,
} from '../forms/guestWords';
import { guestLearningPlan } from './guestPlan';
import { guestPreviewDayIndex, guestPreviewWindowStart, guestPreviewWords } from './previewWords';

// An edition without a book for guests.
vi.mock('../../data/outlines/words', async () =>
  (await import('../../dictionary/builtInWordsFixture')).builtInWords('fr', 45),
);
vi.mock('../../core/edition', async (original) => {
  const edition = await original<typeof import('../../core/edition')>();
  return { ...edition, getAppConfig: () => edition.APP_CONFIGS.french };
});

beforeAll(wholeBook);
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 0, 10, 9) });
  storage.clear();
  return () => vi.useRealTimers();
});

test('the words of the day move on by five and begin again at the end', () => {
  expect(
    ['2020-01-01', '2019-12-31', '2020-01-21', '2020-01'].map((day) => guestPreviewDayIndex(day)),
  ).toEqual([0, 0, 20, 0]);
  const starts = ['2020-01-05', '2020-01-06', '2020-01-08', '2020-01-09'].map((day) =>
    guestPreviewWindowStart(day, 20),
  );
  expect(starts).toEqual([0, 5, 15, 0]);
  // Three words too few for a window of their own are never shown.
  expect(guestPreviewWindowStart('2020-01-05', 23)).toBe(0);
  // Only the first forty are shown, so the ninth day begins again.
  expect(guestPreviewWords('2020-01-09').map(({ word }) => word)).toEqual([
    '단어1',
    '단어2',
    '단어3',
    '단어4',
    '단어5',
  ]);
});

test('five different words a day may be written, each as often as one likes', () => {
  const words = ['a', 'b', 'a', 'c', 'd', 'e', 'f', 'a'];
  expect(words.map(consumeGuestHandwriting)).toEqual([true, true, true, true, true, true, false, true]);
  expect(guestHandwritingRemaining()).toBe(0);
  storage.clearUserScoped();
  expect(guestHandwritingRemaining()).toBe(0);
  vi.setSystemTime(new Date(2026, 0, 11, 9));
  expect(guestHandwritingRemaining()).toBe(5);
  consumeGuestHandwriting('f');
  clearGuestHandwritingProgress();
  expect(guestHandwritingRemaining()).toBe(5);
});

test('who skipped a word and asks for the set again is never stopped before its end', () => {
  const words = guestPreviewWords();
  for (const { id } of words.slice(2)) consumeGuestHandwriting(id);
  const left = countedFirst(words).map(({ id }) => {
    consumeGuestHandwriting(id);
    return guestHandwritingRemaining();
  });
  expect(left).toEqual([2, 2, 2, 1, 0]);
});

test('the words for guests are those of the running edition, by its name or its code', () => {
  const words = guestPreviewSeedsForLang('french');
  expect([words.length, words[0]?.learningType]).toEqual([40, 'new']);
  expect(guestPreviewSeeds()).toEqual(words);
  expect(multilingualGuestWords('fr')?.map(({ id }) => id)).toEqual(words.map(({ id }) => id));
  expect([guestPreviewSeedsForLang('de'), multilingualGuestWords('korean')]).toEqual([[], undefined]);
});

test('there is no book, only a plan for today', () => {
  expect([isKoreanGuestBook(), isKoreanStarterBook('frStarter001')]).toEqual([false, false]);
  rateStarterGuestWord('word000001', 2);
  expect(starterGuestProgress()).toEqual({});
  expect(guestLearningPlan('2026-01-10')).toMatchObject({
    summary: {
      remainingWords: 40,
      todayNew: 5,
      dailyNewWords: 5,
      estimatedCompletionDate: '2026-01-17',
    },
    days: [{ date: '2026-01-10', newWordCount: 5, reviewCount: 0 }],
  });
});

test('a built-in word is found by its id, else by its text', () => {
  expect(guestWordDetail('word000003')?.word).toBe('단어3');
  expect(guestWordDetail('unknown', '단어4')?.id).toBe('word000004');
  expect(guestWordDetail('unknown')).toBeUndefined();
});
