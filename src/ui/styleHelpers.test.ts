/*
 * Checks how colours are read and rewritten for shadows and washes, including the forms that pass
 * through unchanged.
 */
import { expect, test } from 'vitest';
import { coloredShadow, tint } from './styleHelpers';

// The eight-digit case multiplies its own opacity with the factor: 128 / 255 * 0.1 is rounded to
// 0.05.
test.each([
  ['#708780', 0.1, 'rgba(112,135,128,0.1)'],
  ['#abc', 0.1, 'rgba(170,187,204,0.1)'],
  ['#70878080', 0.1, 'rgba(112,135,128,0.05)'],
  ['rgba(10, 20, 30, 0.5)', 0.2, 'rgba(10,20,30,0.1)'],
  ['rgb(10,20,30)', 0.25, 'rgba(10,20,30,0.25)'],
  ['red', 0.1, 'red'],
])('a shadow in %s at %s is %s', (color, factor, ink) => {
  expect(coloredShadow(color, factor, 3, 14)).toBe(`0px 3px 14px ${ink}`);
});

test('only six-digit colours are tinted', () => {
  expect([tint('#708780'), tint('#abcdef', '29')]).toEqual(['#7087801f', '#abcdef29']);
  expect([tint('#fff'), tint('rgba(255,255,255,0.94)')]).toEqual(['#fff', 'rgba(255,255,255,0.94)']);
});
