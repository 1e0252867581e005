import { expect, it, vi } from 'vitest';
import { loadStrokeOrderSource } from './loadStrokeOrderSource';

const catalogue = vi.hoisted(() => ({ getStrokes: vi.fn() }));
vi.mock('../../platform/kanjiStrokes', () => ({ kanjiStrokeCatalog: () => catalogue }));

it('takes a Korean word apart into letters', async () => {
  const source = await loadStrokeOrderSource('닭 이', 'ko');
  expect(source?.labels).toEqual(['닭', '이']);
  expect(source?.parts.map(({ unit, label, firstStroke }) => [unit, label, firstStroke])).toEqual([
    [0, 'ㄷ', 0],
    [0, 'ㅏ', 2],
    [0, 'ㄺ', 4],
    [1, 'ㅇ', 8],
    [1, 'ㅣ', 9],
  ]);
  expect(source?.strokes[7]).toEqual({ unit: 0, part: 2, number: 4 });
  expect(source?.durations).toHaveLength(10);
});

it('writes a word of kana and kanji whole or not at all', async () => {
  const stroke = {
    commands: [
      { t: 'm', p: [0.5, 0.1] },
      { t: 'l', p: [0.5, 0.9] },
    ],
  };
  catalogue.getStrokes.mockResolvedValue([stroke, stroke]);
  const source = await loadStrokeOrderSource('お母 さん', 'ja');
  expect(source?.labels).toEqual(['お', '母', 'さ', 'ん']);
  const line = {
    start: [50, 10],
    points: [
      [50, 10],
      [50, 90],
    ],
  };
  expect(source?.units[1]?.strokes).toEqual([
    { index: 3, ...line },
    { index: 4, ...line },
  ]);
  catalogue.getStrokes.mockRejectedValue(new Error('offline'));
  expect(await loadStrokeOrderSource('お母さん', 'ja')).toBeNull();
});

it.each([
  ['café', 'en'],
  ['감a', 'kr'],
  ['oui', 'fr'],
  ['', 'ja'],
])('knows no strokes for %s in %s', async (text, language) => {
  expect(await loadStrokeOrderSource(text, language)).toBeNull();
});
