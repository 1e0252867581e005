import { expect, test } from 'vitest';
import { rateStarterProgress, type StarterGuestProgressEntry } from './starterSchedule';

const morning = new Date(2026, 0, 10, 8).getTime();
const daysLater = (days: number, hour = 8) => new Date(2026, 0, 10 + days, hour).getTime();

/** One rating a study day. */
function rateDaily(ratings: number[]): StarterGuestProgressEntry[] {
  const entries: StarterGuestProgressEntry[] = [];
  for (const [day, rating] of ratings.entries()) {
    entries.push(rateStarterProgress(entries.at(-1), rating, daysLater(day)));
  }
  return entries;
}

test.each([
  { ratings: [2, 2, 2, 2, 2], intervals: [7, 17, 42, 105, 180], ease: [2.5, 2.5, 2.5, 2.5, 2.5] },
  { ratings: [3, 3, 3, 3], intervals: [14, 48, 174, 180], ease: [2.65, 2.8, 2.95, 3] },
  {
    ratings: [0, 0, 0, 0, 0, 0, 0],
    intervals: [1, 1, 1, 1, 1, 1, 1],
    ease: [2.3, 2.1, 1.9, 1.7, 1.5, 1.3, 1.3],
  },
  { ratings: [2, 2, 1, 2], intervals: [7, 17, 2, 7], ease: [2.5, 2.5, 2.35, 2.35] },
])('ratings $ratings on successive days', ({ ratings, intervals, ease }) => {
  const entries = rateDaily(ratings);
  expect(entries.map(({ interval }) => interval)).toEqual(intervals);
  for (const [i, entry] of entries.entries()) expect(entry.ease).toBeCloseTo(ease[i] as number);
});

test('a first rating plans the word and remembers when it was learned', () => {
  expect(rateStarterProgress(undefined, 2, morning)).toEqual({
    ease: 2.5,
    interval: 7,
    repetitions: 1,
    rating: 2,
    reviewedAt: morning,
    learnedAt: morning,
    dueAt: daysLater(7),
  });
  expect([2.9, 7, -1].map((rating) => rateStarterProgress(undefined, rating, morning).rating)).toEqual([
    2, 3, 0,
  ]);
});

test('a second rating on the same day can only bring the word back earlier', () => {
  const evening = daysLater(0, 20);
  const good = rateStarterProgress(undefined, 2, morning);
  const forgotten = rateStarterProgress({ ...good, manuallyMastered: true }, 0, evening);
  expect(forgotten).toMatchObject({
    interval: 1,
    repetitions: 0,
    ease: 2.5,
    reviewedAt: morning,
    dueAt: daysLater(1, 20),
    manuallyMastered: true,
  });
  const again = rateStarterProgress(undefined, 0, morning);
  expect(rateStarterProgress(again, 2, evening)).toMatchObject({
    interval: 1,
    dueAt: daysLater(1),
    rating: 2,
  });
  expect(rateStarterProgress(forgotten, 2, daysLater(1)).manuallyMastered).toBeUndefined();
});
