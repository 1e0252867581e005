/*
 * Checks the writing clock with strokes of known length: when each stroke starts and ends, what a
 * frame shows at chosen moments, and where the pen is on a bent line.
 */
import { expect, it } from 'vitest';
import type { GuideStroke } from '../guides/guideStroke';
import { copybookEnd, copybookFrame, copybookTimeline, pointAlong } from './copybookTimeline';
import { loadThaiInk, thaiInkGlyph } from './thaiInk';
import type { ThaiWritingLayout } from './thaiWritingLayout';

const line = (length: number): GuideStroke => ({
  commands: [
    { t: 'm', p: [0, 0] },
    { t: 'l', p: [0, length] },
  ],
});

/** ญ has two strokes, ก one. */
async function timelineOf(lengths: { ญ: number[]; ก: number[] }) {
  // The ink must be loaded before its glyphs are looked up, since a stroke without ink is left out
  // of the timeline.
  await loadThaiInk();
  const components = Object.entries(lengths).map(([char, strokes]) => ({
    char,
    kind: 'letter' as const,
    sourceUTF16Index: 0,
    glyph: thaiInkGlyph(char),
    box: { x: 0, y: 0, w: 1, h: 1 },
    strokes: strokes.map(line),
  }));
  // The cast is enough because the timeline reads nothing but the height and the components.
  return copybookTimeline({ height: 100, components } as ThaiWritingLayout);
}

it('takes its time by the length of the stroke, and lifts the pen longer between letters', async () => {
  const timeline = await timelineOf({ ญ: [100, 1], ก: [500] });
  // The first stroke takes 72 down, 950 drawing and 96 up. The next follows after 48, the new
  // letter after 132: 1554 + 132 = 1686.
  expect(timeline.map(({ start, drawStart, drawEnd, end }) => [start, drawStart, drawEnd, end])).toEqual([
    [0, 72, 1022, 1118],
    [1166, 1238, 1458, 1554],
    [1686, 1758, 3458, 3554],
  ]);
  // The last stroke ends at 3554, and the hold adds 900.
  expect(copybookEnd(timeline)).toBe(4454);
});

it('sets the pen down, writes, and lets the ink dry while the pen lifts', async () => {
  const timeline = await timelineOf({ ญ: [100, 1], ก: [500] });
  // The arrays follow the frame's key order: drawn, active, progress, contact.
  const at = (time: number) => Object.values(copybookFrame(timeline, time));
  expect(at(36)).toEqual([0, 0, 0, 0.5]);
  expect(at(72 + 475)).toEqual([0, 0, 0.5, 1]);
  expect(at(1022 + 48)).toEqual([0, 0, 1, 0.5]);
  // Falls in the gap from 1118 to 1166, when one stroke is finished and none is active.
  expect(at(1140)).toEqual([1, null, 0, 0]);
  expect(at(4000)).toEqual([3, null, 0, 0]);
});

it('finds the pen on its way', () => {
  // The line is 20 long, so the share is 15: the first leg uses 10 and 5 remain on the second.
  expect(
    pointAlong(
      [
        [0, 0],
        [0, 10],
        [10, 10],
      ],
      0.75,
    ),
  ).toEqual([5, 10]);
});
