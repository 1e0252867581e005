import { describe, expect, it } from 'vitest';
import {
  guideGhostAllowsWrap,
  guideGhostFontSize,
  handwritingChars,
  handwritingDisplayText,
  remainingText,
  sessionWordTitleSize,
  sessionWordTracking,
} from './handwritingText';

describe('what is written of a text', () => {
  it.each([
    ['T-shirt (S号)', 'TshirtS号', 'T-shirt S号'],
    ['Aujourd’hui -s- !', 'Aujourdhuis', 'Aujourd’hui s'],
    ['안녕, 하세요.', '안녕하세요', '안녕 하세요'],
    ['가'.normalize('NFD'), '가', '가'],
    ['「はい」、$5 + 3 = ~8', 'はい$5+3=~8', 'はい$5 + 3 = ~8'],
    ['\u3000…！ ', '', '—'],
  ])('%s', (text, written, shown) => {
    expect(handwritingChars(text)).toEqual([...written]);
    expect(handwritingDisplayText(text)).toBe(shown);
  });
});

it.each([
  [320, 240, '가나', 144],
  [320, 240, 'abcdefgh', 62.07],
  [320, 240, '가나다라마바사아자차', 32],
  [50, 50, '가', 48],
  [600, 400, '가', 220],
])('fits the faint text on a pad of %d by %d: %s', (width, height, text, size) => {
  expect(guideGhostFontSize(width, height, text)).toBeCloseTo(size, 2);
});

it('lets only long texts and phrases take two lines', () => {
  expect(['abcdefgh', 'abcdefghi', 'a b'].map(guideGhostAllowsWrap)).toEqual([false, true, true]);
});

it('sets long titles smaller and tighter', () => {
  const lengths = [6, 7, 9, 10, 12, 13, 16, 17];
  expect(lengths.map((length) => sessionWordTitleSize('x'.repeat(length)))).toEqual([
    40, 34, 34, 30, 30, 26, 26, 22,
  ]);
  expect([10, 11].map((length) => sessionWordTracking('x'.repeat(length)))).toEqual([0.8, 0.1]);
});

it.each([
  ['hôm nay', 0, 'hôm nay'],
  ['hôm nay', 2, 'm nay'],
  ['hôm nay', 3, 'nay'],
  ['안녕하세요!', 4, '요'],
  ['cà phê', 5, ''],
  ['s’il vous plaît !', 0, 's’il vous plaît'],
  ['s’il vous plaît !', 1, '’il vous plaît'],
  ['dix-sept', 4, 'ept'],
])('of %s, %d characters written, “%s” is left', (text, written, left) => {
  expect(remainingText(text, written)).toBe(left);
});
