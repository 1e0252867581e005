import { expect, test } from 'vitest';
import { needsPhoneColumn } from './PhoneColumn';

test.each([
  [800, 1280, false, true],
  [800, 1280, true, false],
  [699, 1280, false, false],
  // A foldable reported in landscape with a short side too small to be unfolded.
  [1000, 500, true, true],
])('a window of %i by %i, foldable %s, needs a phone column: %s', (width, height, foldable, needed) => {
  expect(needsPhoneColumn(width, height, foldable)).toBe(needed);
});
