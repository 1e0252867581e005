import { expect, test } from 'vitest';
import type { QuickBrowseItem } from '../../../core/records/study';
import { clampQuickBrowsePage, type QuickBrowsePage, withMastery } from './browseRules';

test.each([
  [3, 100, 2],
  [5, 201, 5],
  [0, 0, 1],
  [2, 50, 1],
  [2, 51, 2],
])('page %i of %i words is page %i', (page, words, expected) => {
  expect(clampQuickBrowsePage(page, words)).toBe(expected);
});

const item = (id: string, status: QuickBrowseItem['status']) => ({ id, word: id, status });
const page: QuickBrowsePage = { total: 51, items: [item('a', 'new'), item('b', 'mastered')] };

test('a marked word leaves the page, or shows what it is now', () => {
  expect(withMastery(page, 'a', true, 'active')).toEqual({ total: 50, items: [page.items[1]] });
  expect(withMastery(page, 'b', false, 'mastered')).toEqual({ total: 50, items: [page.items[0]] });
  expect(withMastery(page, 'a', true, 'all')).toEqual({
    total: 51,
    items: [item('a', 'mastered'), page.items[1]],
  });
});
