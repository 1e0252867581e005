import type { InkStroke } from '../../src/core/records/ink';
import { type Guess, likeliest, type Reader } from './guess';
import { type Extent, extentOf } from './shape';

interface Piece extends Extent {
  strokes: InkStroke[];
}

/** Neighbours may reach into each other by this share of the line's height. */
const OVERLAP = 0.08;
/** No character is wider than this, in heights of the line. */
const WIDEST = 2.1;
const KEPT = 12;
/** Less likely than this, and nobody knows what was written. */
const UNSURE = Math.log(0.1);
/** No likely text goes on from here. */
const HOPELESS = -9;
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

/** Characters stand apart, in heights of the line; what overlaps is more likely one. */
const tooClose = (gap: number) => (gap < 0.12 ? 6 * (gap - 0.12) : 0);
const tooFarApart = (gap: number) => (gap > 0.3 ? -3 * (gap - 0.3) : 0);

interface Span extends Piece {
  start: number;
  end: number;
  /** What the gaps around it and in it say against this cut. */
  cost: number;
}

/** Every run of pieces that may be one character. */
function* spansOf(pieces: Piece[], height: number): Generator<Span> {
  const gapBefore = pieces.map(({ left }, i) => (left - (pieces[i - 1]?.right ?? left - height)) / height);
  for (const [start, first] of pieces.entries()) {
    let part = first;
    let cost = tooClose(gapBefore[start] as number);
    yield { ...part, start, end: start + 1, cost };
    for (const [i, next] of pieces.slice(start + 1).entries()) {
      part = together([part, next]);
      if (part.right - part.left > WIDEST * height) break;
      cost += tooFarApart(gapBefore[start + 1 + i] as number);
      yield { ...part, start, end: start + 2 + i, cost };
    }
  }
}

/** Reads a line of characters, cut in the way that makes most sense; the likeliest reading comes first. */
export function readLine(strokes: InkStroke[], read: Reader): string[] {
  const line = extentOf(strokes);
  const height = Math.max(line.bottom - line.top, (line.right - line.left) / 8, 1);
  const pieces = cutPieces(strokes, height);
  /** The best readings of all ink before each piece. */
  const best: Guess[][] = [[{ text: '', score: 0 }], ...pieces.map(() => [])];

  for (const { start, end, cost, top, bottom, strokes: ink } of spansOf(pieces, height)) {
    const before = (best[start] as Guess[]).filter(({ score }) => score > HOPELESS);
    if (before.length === 0) continue;
    const isAll = start === 0 && end === pieces.length;
    const guesses = read(ink, { top: (top - line.top) / height, height: (bottom - top) / height });
    const longer = guesses
      .filter(({ alone }) => isAll || !alone)
      .flatMap((guess) =>
        before.map(({ text, score }) => ({ text: text + guess.text, score: score + guess.score + cost })),
      );
    best[end] = likeliest([...(best[end] as Guess[]), ...longer], KEPT);
  }

  const readings = best.at(-1) as Guess[];
  const [top] = readings;
  if (!top || top.score / [...top.text].length < UNSURE) return [];
  return readings.filter(({ score }) => top.score - score < BEHIND).map(({ text }) => text);
}
