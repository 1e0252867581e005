import type { InkStroke } from '../../src/core/records/ink';
import { type Extent, extentOf } from './shape';

/** Ink that belongs to one character. */
export interface Piece extends Extent {
  strokes: InkStroke[];
}

/** Neighbours may reach into each other by this share of the line's height; in joined writing letters run together. */
const OVERLAP = 0.08;
const JOINED_OVERLAP = 0.18;
/** A mark is at least this far from its letter. */
const CLEAR = 0.02;
const middle = ({ left, right }: Extent) => (left + right) / 2;

const largest = ({ left, right, top, bottom }: Extent) => Math.max(right - left, bottom - top);

/** Whether something larger stands under or over a stroke, and nothing beside it at the same height. */
function isMark(stroke: Piece, all: Piece[], gap: number): boolean {
  const near = all.filter(
    (other) =>
      other !== stroke &&
      other.left <= stroke.right &&
      other.right >= stroke.left &&
      largest(other) > largest(stroke),
  );
  return (
    near.length > 0 && near.every(({ top, bottom }) => stroke.bottom < top - gap || stroke.top > bottom + gap)
  );
}

interface Rules {
  letters?: boolean;
  joined?: boolean;
}

/** The ink from left to right in pieces that a character may begin or end with. */
export function cutPieces(strokes: InkStroke[], height: number, { letters, joined }: Rules): Piece[] {
  const pieces: Piece[] = [];
  const all = strokes
    .map((stroke) => ({ strokes: [stroke], ...extentOf([stroke]) }))
    .sort((a, b) => middle(a) - middle(b));
  // Accents and tone marks reach over the neighbours of their letter.
  const marks = letters ? all.filter((stroke) => isMark(stroke, all, CLEAR * height)) : [];
  const sorted = all.filter((stroke) => !marks.includes(stroke));
  // The left edge of all that follows, for each stroke.
  const leftOfRest = sorted.map((_, i) => Math.min(...sorted.slice(i).map(({ left }) => left)));
  const overlap = (joined ? JOINED_OVERLAP : OVERLAP) * height;
  let reach = Number.NEGATIVE_INFINITY;
  for (const [i, stroke] of sorted.entries()) {
    const last = pieces.at(-1);
    if (last && reach - (leftOfRest[i] as number) > overlap) {
      pieces[pieces.length - 1] = together([last, stroke]);
    } else pieces.push(stroke);
    reach = Math.max(reach, stroke.right);
  }
  const bodies = [...pieces];
  for (const mark of marks) {
    const distances = bodies.map(({ left, right }) => Math.abs(middle(mark) - left - 0.6 * (right - left)));
    const place = distances.indexOf(Math.min(...distances));
    pieces[place] = together([pieces[place] as Piece, mark]);
  }
  return pieces;
}

export const together = (pieces: Piece[]): Piece => ({
  strokes: pieces.flatMap(({ strokes }) => strokes),
  left: Math.min(...pieces.map(({ left }) => left)),
  right: Math.max(...pieces.map(({ right }) => right)),
  top: Math.min(...pieces.map(({ top }) => top)),
  bottom: Math.max(...pieces.map(({ bottom }) => bottom)),
});
