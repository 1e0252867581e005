/*
 * Pins where strokes land, how they are grouped by letter, which texts are refused, and how a line
 * is measured.
 */
import { describe, expect, it } from 'vitest';
import { koreanStrokeScript, polylineLength } from './koreanStrokeScript';

const strokesOf = (text: string) => koreanStrokeScript(text)?.strokes ?? [];

describe('the strokes of a Korean text', () => {
  it('places each letter of a syllable', () => {
    const rounded = strokesOf('가').map(({ points }) =>
      points.map((point) => point.map((at) => Number(at.toFixed(2)))),
    );
    // The initial's box is [6, 16, 54, 68], so its first path point 15, 20 lands at 6 + 15 * 0.54
    // = 14.1 and 16 + 20 * 0.68 = 29.6.
    expect(rounded).toEqual([
      [
        [14.1, 29.6],
        [51.9, 29.6],
        [51.9, 75.84],
      ],
      [
        [74.8, 7.68],
        [74.8, 92.32],
      ],
      [
        [74.8, 50],
        [88.88, 50],
      ],
    ]);
  });

  it('writes doubled letters and mixed vowels part after part under one letter', () => {
    expect(strokesOf('까').slice(0, 2)).toMatchObject([
      { jamoLetter: 'ㄲ', indexInJamo: 0 },
      { jamoLetter: 'ㄲ', indexInJamo: 1 },
    ]);
    // The four strokes of ㅘ are two of ㅗ and two of ㅏ, counted under the one mixed letter.
    expect(koreanStrokeScript('와')?.jamo).toEqual([
      { syllable: 0, index: 0, letter: 'ㅇ', strokeCount: 1 },
      { syllable: 0, index: 1, letter: 'ㅘ', strokeCount: 4 },
    ]);
    expect(koreanStrokeScript('앉')?.jamo.at(-1)).toMatchObject({ index: 2, letter: 'ㄵ', strokeCount: 3 });
  });

  it('closes a circle where it began', () => {
    const [circle] = strokesOf('아');
    // 48 steps of 7.5 degrees make the full turn, and the start counts as a point too.
    expect(circle?.points).toHaveLength(49);
    expect(circle?.points[48]?.[0]).toBeCloseTo(circle?.points[0]?.[0] ?? Number.NaN);
  });

  it('knows a text whole or not at all', () => {
    expect(koreanStrokeScript('가 나')).toEqual(koreanStrokeScript('가나'));
    // The blank texts fail for want of strokes, the others because one character is no composed
    // syllable.
    expect(['', ' ', 'ㄱ', '가a', '가😀', '가.'].map(koreanStrokeScript)).toEqual(Array(6).fill(null));
  });
});

it('measures a line', () => {
  expect(polylineLength([])).toBe(0);
  expect(
    polylineLength([
      [0, 0],
      [3, 4],
      [3, 6],
    ]),
  ).toBe(7);
});
