import { describe, expect, it, vi } from 'vitest';
import { HANGUL_INITIALS, HANGUL_MEDIALS } from '../../lang/korean/hangulLetters';
import { cellOfLanguage, inSquareCells, squareCells } from './guideCells';
import {
  type GuideBox,
  type GuidePoint,
  type GuideStroke,
  guideStrokePath,
  guideStrokePolyline,
} from './guideStroke';
import { koreanWritingGuideGroups } from './koreanGuide';
import { loadWritingGuideFor, writingGuideFor } from './writingGuide';

const catalogue = vi.hoisted(() => ({ getStrokes: vi.fn() }));
vi.mock('../../platform/kanjiStrokes', () => ({ kanjiStrokeCatalog: () => catalogue }));

const extent = (strokes: GuideStroke[]) => {
  const points = strokes.flatMap((stroke) => guideStrokePolyline(stroke));
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
};
const numbers = (box: object) => Object.values(box).map((value) => Number(value.toFixed(6)));

const side = ([ax, ay]: GuidePoint, [bx, by]: GuidePoint, [x, y]: GuidePoint) =>
  Math.sign((bx - ax) * (y - ay) - (by - ay) * (x - ax));

function crosses(one: GuideStroke, other: GuideStroke): boolean {
  const linesOf = (stroke: GuideStroke) =>
    guideStrokePolyline(stroke).flatMap((point, i, all) =>
      i > 0 ? [[all[i - 1] ?? point, point] as const] : [],
    );
  return linesOf(one).some(([a, b]) =>
    linesOf(other).some(([c, d]) => side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0),
  );
}

describe('Korean', () => {
  it('lays syllables out in square cells', () => {
    expect(koreanWritingGuideGroups('가 나').map(({ box }) => numbers(box))).toEqual([
      [0, 0.26, 0.48, 0.48],
      [0.52, 0.26, 0.48, 0.48],
    ]);
    expect(numbers(koreanWritingGuideGroups('가나다')[1]?.box ?? {})).toEqual([
      0.346667, 0.346667, 0.306667, 0.306667,
    ]);
    expect(koreanWritingGuideGroups('가a나').map(({ startIndex }) => startIndex)).toEqual([0, 3, 3]);
  });

  it('keeps every letter above the final', () => {
    for (const char of '말집년책한') {
      const [initial, medial, final] = koreanWritingGuideGroups(char)[0]?.pieces ?? [];
      const top = extent(final?.strokes ?? []).top;
      for (const piece of [initial, medial]) expect(extent(piece?.strokes ?? []).bottom).toBeLessThan(top);
    }
  });

  it('lets no stroke of one letter cross one of another', () => {
    const crossed = HANGUL_INITIALS.flatMap((_, initial) =>
      HANGUL_MEDIALS.flatMap((_, medial) =>
        // Without a final, with a plain one and with a wide one.
        [0, 4, 9].flatMap((final) => {
          const char = String.fromCharCode(0xac00 + (initial * 21 + medial) * 28 + final);
          const letters = koreanWritingGuideGroups(char)[0]?.pieces.map(({ strokes }) => strokes) ?? [];
          const doCross = letters.some((one, i) =>
            letters.slice(i + 1).some((other) => one.some((a) => other.some((b) => crosses(a, b)))),
          );
          return doCross ? char : [];
        }),
      ),
    );
    expect(crossed.join('')).toBe('');
  });

  it('takes compound letters apart', () => {
    const shape = (char: string) =>
      koreanWritingGuideGroups(char)[0]?.pieces.map(
        ({ role, parts }) => `${role} ${parts.map((part) => part.glyph).join('')}`,
      );
    expect(shape('닭')).toEqual(['초성 ㄷ', '중성 ㅏ', '종성 ㄹㄱ']);
    expect(shape('왜')).toEqual(['초성 ㅇ', '중성 ㅗㅏㅣ']);
    expect([shape('ㄱ'), shape('ㄲ'), shape('ㅘ'), shape('x')]).toEqual([
      ['字形 ㄱ'],
      ['초성 ㄱㄱ'],
      ['중성 ㅗㅏ'],
      [],
    ]);
  });
});

it('puts several letters side by side and leaves the place of an unknown one empty', async () => {
  expect(writingGuideFor('l한l', 'en')).toEqual([]);
  await loadWritingGuideFor('l한l', 'en');
  const { left, right } = extent(writingGuideFor('l한l', 'en'));
  expect([left, right].map((x) => Number(x.toFixed(3)))).toEqual([0.153, 0.847]);
  expect(writingGuideFor('a', 'es')).toEqual([]);
  expect(writingGuideFor(' ', 'ja')).toEqual([]);
});

it('asks the device for kanji only, and misses no more than the one that fails', async () => {
  const line: GuideStroke = {
    commands: [
      { t: 'm', p: [0, 0] },
      { t: 'l', p: [1, 1] },
    ],
  };
  catalogue.getStrokes.mockImplementation(async (char: string) => {
    if (char === '校') throw new Error('no strokes');
    return [line];
  });
  const guide = await loadWritingGuideFor('学校', 'ja');
  expect(guide).toHaveLength(1);
  expect(numbers(extent(guide))).toEqual([0, 0.48, 0.08, 0.92]);
  await loadWritingGuideFor('お母', 'jp');
  expect(catalogue.getStrokes.mock.calls.flat()).toEqual(['学', '校', '母']);
});

it('writes strokes as path text and as points', () => {
  const stroke: GuideStroke = {
    commands: [
      { t: 'm', p: [0.5, 0.1] },
      { t: 'l', p: [0.5, 0.9] },
      { t: 'c', p: [0.5, 1, 1, 1, 1, 0.9] },
    ],
  };
  const path = guideStrokePath(stroke, 1, 1);
  expect(path.startsWith('M 0.5 0.1 L 0.5 0.9 L ')).toBe(true);
  expect(path.match(/L/g)).toHaveLength(13);
  expect(guideStrokePolyline(stroke, 100, 100)).toHaveLength(20);
  expect(guideStrokePolyline(stroke, 100, 100).at(-1)).toEqual([100, 90]);
});

it.each([
  ['en', 'l', 5],
  ['kr', '이', 3],
])('gives the characters of a long guide their own shape back: %s', async (language, char, count) => {
  const alone = extent(await loadWritingGuideFor(char, language));
  const whole = await loadWritingGuideFor(char.repeat(count), language);
  const last = squareCells(count).at(-1) as GuideBox;
  const guide = inSquareCells(whole, count, cellOfLanguage(language));
  const { top, bottom } = extent(guide.slice(-whole.length / count));
  expect(top).toBeCloseTo(last.y + alone.top * last.h);
  expect(bottom).toBeCloseTo(last.y + alone.bottom * last.h);
});
