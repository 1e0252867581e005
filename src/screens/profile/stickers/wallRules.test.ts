import { expect, test } from 'vitest';
import type { StickerSeries } from '../../../core/records/progress';
import { readWall, segmentProgress, shownCelebration, wallOrder } from './wallRules';

const series = (id: string, tier: number, ...tierDates: string[]): StickerSeries => ({
  id,
  tier,
  tierDates,
  thresholds: [3, 7, 30, 100],
  value: 17,
  pinned: false,
});
const wallOf = (...all: unknown[]) => readWall({ series: all });

test('the highest tiers come first, of those the newest, and what is locked stays in its order', () => {
  const wall = wallOf(
    series('level', 0),
    series('vocab', 1, 'no date'),
    series('streak', 1, '2026-03-03T08:00:00Z'),
    series('write', 2, '2026-01-01T08:00:00Z', '2026-01-02T08:00:00Z'),
    series('early', 0),
  );
  expect(wall && wallOrder(wall).map(({ id }) => id)).toEqual(['write', 'streak', 'vocab', 'level', 'early']);
});

test('the way to the next tier is counted from the last one', () => {
  expect([0, 2, 4].map((tier) => segmentProgress(series('streak', tier)))).toEqual([1, 10 / 23, 1]);
});

test('a record that is broken or says nothing to this client costs no more than itself', () => {
  expect(readWall({ series: 'none' })).toBeUndefined();
  const wall = readWall({
    series: [null, { id: 'vocab' }, series('juggling', 2), series('streak', 1)],
    celebrations: [
      null,
      { series: 'juggling', fromTier: 1, toTier: 2, xp: 20 },
      { series: 'streak', fromTier: 0, toTier: 1, xp: 20 },
    ],
  });
  expect(wall).toMatchObject({ series: [{ id: 'vocab', thresholds: [] }, { id: 'streak' }], earnedTiers: 0 });
  expect(shownCelebration(wall)?.series.id).toBe('streak');
});
