import { expect, test } from 'vitest';
import { getResponsiveLayout, resolveMaxWidth } from './responsive';

test.each([
  [699, 800, 'phone', 1],
  [700, 800, 'tablet', 2],
  [999, 600, 'tablet', 3],
  [1000, 1000, 'wide', 3],
])('a window of %d by %d is a %s with %d columns', (width, height, kind, columns) => {
  const layout = getResponsiveLayout(width, height);
  expect(layout.isWide ? 'wide' : layout.isTablet ? 'tablet' : 'phone').toBe(kind);
  expect(layout.columns()).toBe(columns);
  expect(layout.isLandscape).toBe(width > height);
});

test('there is always a column, and only full width has no cap', () => {
  expect(getResponsiveLayout(700, 900).columns(800)).toBe(1);
  expect([resolveMaxWidth(), resolveMaxWidth('prose'), resolveMaxWidth('full')]).toEqual([
    720,
    600,
    undefined,
  ]);
});
