import { expect, test } from 'vitest';
import { liveWave, standardWave, takeWave, toSeconds } from './waves';

test.each([
  [[10, 50, 90], 4, [0.12, 0.12, 0.5, 0.9]],
  [[20, 40, 60, 100, 100, 100], 3, [0.3, 0.8, 1]],
  [[], 2, [0.12, 0.12]],
])('the levels %j over %i bars are %j', (levels, length, bars) => {
  expect(takeWave(levels, length)).toEqual(bars);
});

test('a live wave grows in from the right and moves on when it is full', () => {
  expect(liveWave([50], 3)).toEqual([0.12, 0.12, 0.5]);
  expect(liveWave([10, 20, 30, 40], 3)).toEqual([0.2, 0.3, 0.4]);
});

test('a text always has the same wave, which is highest around its middle', () => {
  const wave = standardWave('안녕', 28);
  expect(standardWave('안녕', 28)).toEqual(wave);
  expect(standardWave('네', 28)).not.toEqual(wave);
  expect(Math.max(...wave.slice(7, 21))).toBe(Math.max(...wave));
  expect(Math.min(...wave)).toBe(0.12);
});

test.each([
  [980, '1.0'],
  [1250, '1.3'],
  [0, '0.0'],
])('%i ms are %s seconds', (ms, seconds) => {
  expect(toSeconds(ms)).toBe(seconds);
});
