import { expect, test } from 'vitest';
import { pullDistance, SEARCH_PULL_THRESHOLD } from './usePullSearch';

test.each([
  ['straight down', 0, 85, 85],
  ['not far enough', 10, 60, 60],
  ['more sideways than down', 90, 100, 0],
  ['up', 0, -50, 0],
  ['further than the page goes', 0, 400, 1.4 * SEARCH_PULL_THRESHOLD],
])('a pull %s', (_, translationX, translationY, distance) => {
  expect(pullDistance({ translationX, translationY })).toBe(distance);
});
