import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../core/storage/storage';
import { wholeBook } from '../../dictionary/wholeBookFixture';
import { rateStarterGuestWord, setStarterGuestMastered } from '../../guest/starterProgress';
import { guestLearningPlan } from './guestPlan';
import { guestPracticeWords, guestPreviewWords } from './previewWords';

vi.mock('../../data/outlines/words', async () =>
  (await import('../../dictionary/builtInWordsFixture')).builtInWords('kr', 500),
);

beforeAll(wholeBook);
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 0, 10, 9) });
  storage.clear();
  return () => vi.useRealTimers();
});

test('a book of 500 words takes 50 days', () => {
  const { summary, days } = guestLearningPlan();
  expect(summary).toMatchObject({
    remainingWords: 500,
    totalPending: 500,
    totalWordsInBook: 500,
    totalLearned: 0,
    todayNew: 10,
    estimatedCompletionDate: '2026-02-28',
  });
  expect(days).toHaveLength(50);
  expect(new Set(days.map(({ newWordCount }) => newWordCount))).toEqual(new Set([10]));
  expect(days.at(-1)?.date).toBe('2026-02-28');
});

test('what is overdue waits today; what the learner knows never does', () => {
  for (const id of ['word000001', 'word000002', 'word000003']) rateStarterGuestWord(id, 0);
  rateStarterGuestWord('word000004', 2);
  setStarterGuestMastered('word000003', true);
  expect(guestLearningPlan().summary).toMatchObject({ todayCompleted: 4, todayNew: 6, todayReview: 0 });
  vi.setSystemTime(new Date(2026, 0, 13, 9));
  const { summary, days } = guestLearningPlan();
  expect(summary).toMatchObject({ todayReview: 2, todayCompleted: 0 });
  expect(days[0]).toEqual({ date: '2026-01-13', newWordCount: 10, reviewCount: 2 });
  expect(days.find(({ date }) => date === '2026-01-17')?.reviewCount).toBe(1);
});

test('what was studied today is still there to play with, and gone the next day', () => {
  const day = guestPreviewWords().map(({ id }) => id);
  for (const id of day) rateStarterGuestWord(id, 2);
  expect(guestPreviewWords()).toEqual([]);
  expect(guestPracticeWords().map(({ id }) => id)).toEqual(day);
  vi.setSystemTime(new Date(2026, 0, 11, 9));
  expect(guestPracticeWords().map(({ id }) => id)).not.toContain(day[0]);
});
