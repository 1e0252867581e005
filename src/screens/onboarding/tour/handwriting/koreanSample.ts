import { drawnStroke, type HandwritingLayout } from './stroke';
import { strokePoints } from './strokePoints';

/** The strokes of 안녕, and when each of them is drawn while the word is written from 0 to 44. */
const KOREAN_SAMPLE_STROKES: [stroke: string, from: number, to: number][] = [
  ['A 65 145 30 30 -90 -450', 0, 5],
  ['M 125 95 L 125 195', 5.5, 10],
  ['M 125 145 L 150 145', 10.5, 13],
  ['M 60 215 L 60 265 L 150 265', 14, 20],
  ['M 200 105 L 200 160 L 260 160', 21, 26],
  ['M 270 120 L 295 120', 27, 29.5],
  ['M 270 145 L 295 145', 30, 32.5],
  ['M 295 95 L 295 195', 33, 38],
  ['A 250 240 30 30 -90 -450', 39, 44],
];
const END = 44;

/** Hangul is written in squares, so its sample cannot be made from a row of letters. */
export const koreanSample = (): HandwritingLayout => ({
  strokes: KOREAN_SAMPLE_STROKES.map(([stroke, from, to]) =>
    drawnStroke(strokePoints(stroke), [from / END, to / END]),
  ),
  lineWidth: 11,
});
