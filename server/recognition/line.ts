import type { InkStroke } from '../../src/core/records/ink';
import { byScore, type Guess, type Reader } from './guess';
import { type Extent, extentOf, shapeOf } from './shape';

interface Piece extends Extent {
  strokes: InkStroke[];
}

/** Neighbours may reach into each other by this share of the line's height. */
const OVERLAP = 0.18;
/** No character is wider than this, in heights of the line. */
const WIDEST = 2.1;
const KEPT = 10;
/** Less likely than this, and nobody knows what was written. */
const UNSURE = Math.log(0.2);
/** How much less likely than the best reading another one may be. */
const BEHIND = 4;

const middle = ({ left, right }: Extent) => (left + right) / 2;

/** The ink from left to right in pieces that a character may begin or end with. */
function cutPieces(strokes: InkStroke[], height: number): Piece[] {
  const pieces: Piece[] = [];
  const sorted = strokes
    .map((stroke) => ({ strokes: [stroke], ...extentOf([stroke]) }))
    .sort((a, b) => middle(a) - middle(b));
  // The left edge of all that follows, for each stroke.
  const leftOfRest = sorted.map((_, i) => Math.min(...sorted.slice(i).map(({ left }) => left)));
  let reach = Number.NEGATIVE_INFINITY;
  for (const [i, stroke] of sorted.entries()) {
    const last = pieces.at(-1);
    if (last && reach - (leftOfRest[i] as number) > OVERLAP * height) {
      pieces[pieces.length - 1] = together([last, stroke]);
    } else pieces.push(stroke);
    reach = Math.max(reach, stroke.right);
  }
  return pieces;
}

const together = (pieces: Piece[]): Piece => ({
  strokes: pieces.flatMap(({ strokes }) => strokes),
  left: Math.min(...pieces.map(({ left }) => left)),
  right: Math.max(...pieces.map(({ right }) => right)),
  top: Math.min(...pieces.map(({ top }) => top)),
  bottom: Math.max(...pieces.map(({ bottom }) => bottom)),
});

/** A gap speaks for a new character, in heights of the line. */
const gapCost = (gap: number) => (gap < 0.12 ? 2.5 * (gap - 0.12) : 0);
const innerGapCost = (gap: number) => (gap > 0.22 ? -9 * (gap - 0.22) : 0);

/** Reads a line of characters, cut in the way that makes most sense; the best reading comes first. */
export function readLine(strokes: InkStroke[], read: Reader): string[] {
  const line = extentOf(strokes);
  const height = Math.max(line.bottom - line.top, (line.right - line.left) / 8, 1);
  const pieces = cutPieces(strokes, height);
  /** The best readings of all ink before each piece. */
  const best: Guess[][] = [[{ text: '', score: 0 }], ...pieces.map(() => [])];

  for (const [start, first] of pieces.entries()) {
    const before = best[start] as Guess[];
    if (before.length === 0) continue;
    const previous = pieces[start - 1];
    const gap = previous ? gapCost((first.left - previous.right) / height) : 0;
    let inner = 0;
    for (let end = start + 1; end <= pieces.length; end++) {
      const part = together(pieces.slice(start, end));
      if (end > start + 1 && part.right - part.left > WIDEST * height) break;
      if (end > start + 1) {
        const [left, right] = [pieces[end - 2] as Piece, pieces[end - 1] as Piece];
        inner += innerGapCost((right.left - left.right) / height);
      }
      const placement = { top: (part.top - line.top) / height, height: (part.bottom - part.top) / height };
      const whole = start === 0 && end === pieces.length;
      const after = best[end] as Guess[];
      for (const guess of read(shapeOf(part.strokes), placement)) {
        if (guess.alone && !whole) continue;
        for (const { text, score } of before) {
          after.push({ text: text + guess.text, score: score + guess.score + gap + inner });
        }
      }
      after.sort(byScore);
      after.length = Math.min(after.length, KEPT);
    }
  }

  const readings = best.at(-1) as Guess[];
  const [top] = readings;
  if (!top || top.score / Math.max(1, [...top.text].length) < UNSURE) return [];
  return [...new Set(readings.filter(({ score }) => top.score - score < BEHIND).map(({ text }) => text))];
}
