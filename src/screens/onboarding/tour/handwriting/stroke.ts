import type { Point } from './strokePoints';

export interface HandwritingStroke {
  points: readonly Point[];
  /** The points as an SVG path. */
  d: string;
  /** The length of the dash that draws it, which must not be shorter than the path. */
  len: number;
  /** When it is drawn, as a share of the word's writing time. */
  span: readonly [from: number, to: number];
}

/** A word in the tour's writing box, 350 by 400. */
export interface HandwritingLayout {
  strokes: readonly HandwritingStroke[];
  lineWidth: number;
}

const steps = (points: readonly Point[]): number[] =>
  points.slice(1).map(([x, y], at) => Math.hypot(x - (points[at]?.[0] ?? x), y - (points[at]?.[1] ?? y)));

export const sum = (numbers: readonly number[]): number =>
  numbers.reduce((total, number) => total + number, 0);

export const lengthOf = (points: readonly Point[]): number => sum(steps(points));

export const drawnStroke = (
  points: readonly Point[],
  span: HandwritingStroke['span'],
): HandwritingStroke => ({
  points,
  d: points.map(([x, y], at) => `${at ? 'L' : 'M'}${x.toFixed(1)},${y.toFixed(1)}`).join(' '),
  len: Math.ceil(lengthOf(points)) + 1,
  span,
});

/** The point after this share of the stroke's length. */
export function pointAt(points: readonly Point[], share: number): Point {
  let rest = share * lengthOf(points);
  for (const [at, length] of steps(points).entries()) {
    const [from, to] = [points[at], points[at + 1]];
    if (from && to && length > 0 && rest <= length) {
      const part = rest / length;
      return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    }
    rest -= length;
  }
  return points.at(-1) ?? [0, 0];
}
