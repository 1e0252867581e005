/*
 * Pins the numbers of the sheet rules: the height from a size and a window, the frame of the
 * panel, and the decision when a drag ends. The rules are plain functions, so nothing is rendered
 * here.
 */
import { describe, expect, test } from 'vitest';
import { closesWhenReleased, sheetFrame, sheetHeight } from './sheetRules';

// The default is 72 % of 800, and the cap is 92 % unless the size names its own, so 95 % gives
// 736. The minimum counts only where no height is given: 40 % beside a minimum of 64 % stays 320.
test.each([
  [{}, 576],
  [{ heightPercent: 95 }, 736],
  [{ heightPercent: 95, maxHeightPercent: 98 }, 760],
  [{ minHeightPercent: 64 }, 512],
  [{ heightPercent: 40, minHeightPercent: 64 }, 320],
])('in a window 800 high, %o is %i high', (size, height) => {
  expect(sheetHeight(size, 800)).toBeCloseTo(height);
});

// 52 % is taken of 800, not of 568, which gives 416. The default of 576 is more than 92 % of 568,
// so the cap of 522.56 holds.
test('a small phone gives a sheet the height that it has on others, as far as it can', () => {
  expect(sheetHeight({ heightPercent: 52 }, 568)).toBeCloseTo(416);
  expect(sheetHeight({}, 568)).toBeCloseTo(522.56);
});

test('in a low window a sheet takes what it may, so that there is room between its header and its buttons', () => {
  expect(sheetHeight({ heightPercent: 48 }, 360)).toBeCloseTo(331.2);
  expect(sheetHeight({ heightPercent: 48, maxHeightPercent: 60 }, 360)).toBeCloseTo(216);
});

describe('the panel', () => {
  const phone = { window: { width: 390, height: 800, isTablet: false }, opaque: true, cornerRadius: 38 };

  test('floats above the home indicator when it leaves room', () => {
    // The gap of 8 comes off both sides and the height, and the inset pays for it: 34 - 8 leaves
    // 26 of padding.
    expect(sheetFrame(576, { ...phone, bottomInset: 34 })).toMatchObject({
      width: 374,
      height: 568,
      marginBottom: 8,
      paddingBottom: 26,
    });
  });

  test.each([
    ['tall', 736, {}],
    ['see-through', 576, { opaque: false }],
    ['square', 576, { cornerRadius: 0 }],
  ])('goes from edge to edge when it is %s', (_, height, change) => {
    expect(sheetFrame(height, { ...phone, bottomInset: 0, ...change })).toMatchObject({
      width: 390,
      height,
      marginBottom: 0,
      borderBottomLeftRadius: 0,
    });
  });

  test('keeps a readable width on a tablet', () => {
    const window = { width: 1000, height: 800, isTablet: true };
    expect(sheetFrame(576, { ...phone, window, bottomInset: 34 })).toMatchObject({
      width: 540,
      height: 576,
      marginBottom: 24,
    });
  });
});

// At rest the limit is 0.32 * 576 = 184.32: 30 % is 172.8 and stays, 33 % is 190.08 and closes.
test.each([
  ['30 % down and still', 0.3, 0, false],
  ['33 % down and still', 0.33, 0, true],
  ['thrown from the top', 0, 1300, true],
  ['10 % down, a weak push', 0.1, 200, false],
  ['10 % down, a firm push', 0.1, 600, true],
  ['10 % down, pushed back up', 0.5, -900, false],
])('let go %s', (_, part, velocity, closes) => {
  expect(closesWhenReleased(part * 576, velocity, 576)).toBe(closes);
});
