import { describe, expect, it } from 'vitest';
import type { InkStroke } from '../../src/core/records/ink';
import fixture from './handwriting.fixture.json';
import { recognize } from './recognize';

const written = fixture as { language: string; text: string; ink: InkStroke[] }[];
const inkOf = (text: string) => written.find((word) => word.text === text)?.ink ?? [];

it.each(written)('reads $text', ({ language, text, ink }) => {
  expect(recognize(ink, language)).toContain(text);
});

it('reads small writing, whose lines the pad knows in whole points only', () => {
  const small = (values: number[]) => values.map((value) => Math.round(value * 0.55));
  const ink = inkOf('안녕하세요').map(([xs, ys]): InkStroke => [small(xs), small(ys)]);
  expect(recognize(ink, 'ko')).toContain('안녕하세요');
});

it('counts a dot that was only tapped', () => {
  const extent = (values: number[]) => Math.max(...values) - Math.min(...values);
  const ink = inkOf('Übung').map(([xs, ys]): InkStroke => {
    const [x = 0, y = 0] = [xs[0], ys[0]];
    return Math.max(extent(xs), extent(ys)) < 12
      ? [
          [x, x],
          [y, y],
        ]
      : [xs, ys];
  });
  expect(ink.filter(([xs]) => extent(xs) === 0).length).toBeGreaterThan(1);
  expect(recognize(ink, 'de')).toContain('Übung');
});

it('reads one row after the other', () => {
  const lower = inkOf('나').map(([xs, ys]): InkStroke => [xs, ys.map((y) => y + 80)]);
  expect(recognize([...inkOf('가'), ...lower], 'ko')).toContain('가나');
});

describe('what it does not know', () => {
  it('takes one letter for no other', () => {
    expect(recognize(inkOf('나'), 'ko')).not.toContain('가');
    expect(recognize(inkOf('가'), 'ko')).not.toContain('나');
  });

  it('answers nothing to a scribble, to an empty pad and in a language it cannot read', () => {
    const scribble: InkStroke = [
      [0, 90, 10, 80, 0, 95, 40, 5, 90, 15, 60, 2, 88],
      [0, 80, 75, 5, 40, 50, 99, 20, 10, 90, 0, 60, 99],
    ];
    for (const language of ['ko', 'ja', 'th', 'zh_TW']) expect(recognize([scribble], language)).toEqual([]);
    expect(recognize([], 'ko')).toEqual([]);
    expect(recognize(inkOf('가'), 'xx')).toEqual([]);
  });
});
