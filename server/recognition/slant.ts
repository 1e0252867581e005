import type { InkStroke } from '../../src/core/records/ink';
import { extentOf } from './shape';

/** Strokes that lean further than this are not stems but sides of a v. */
const STEEP = 0.75;
/** Narrower ink, in heights, may be a single letter, whose slant belongs to it: / and l, v and y. */
const WORD = 1.2;
/** Round letters lean a little in an upright hand, too. */
const UPRIGHT = 0.25;

/** How far the stems lean: the way to the right for each step up. */
function slantOf(strokes: InkStroke[]): number {
  let across = 0;
  let up = 0;
  for (const [xs, ys] of strokes) {
    for (let i = 1; i < xs.length; i++) {
      const dx = (xs[i] as number) - (xs[i - 1] as number);
      const dy = (ys[i - 1] as number) - (ys[i] as number);
      if (Math.abs(dx) > STEEP * Math.abs(dy)) continue;
      // Long stems count for more than the sides of round letters.
      across += dx * dy;
      up += dy * dy;
    }
  }
  return up > 0 ? across / up : 0;
}

/** A word whose stems stand upright, however it leans. */
export function upright(strokes: InkStroke[]): InkStroke[] {
  const { left, right, top, bottom } = extentOf(strokes);
  if (right - left < WORD * (bottom - top)) return strokes;
  const slant = slantOf(strokes);
  if (Math.abs(slant) < UPRIGHT) return strokes;
  return strokes.map(([xs, ys]) => [xs.map((x, i) => x + slant * ((ys[i] as number) - bottom)), ys]);
}
