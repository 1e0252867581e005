import type { Piece } from './pieces';
import type { Extent } from './shape';

/** In heights of the line: an apostrophe is short and high, a hyphen level and about as long as a letter is wide. */
const SHORT = 0.5;
const HIGH = 0.6;
const FLAT = 0.18;
const LONGEST = 0.9;

/**
 * Whether a piece of a line may be an apostrophe or a hyphen. Accents and dots stand over a letter, so they are a part of
 * its piece.
 */
export function isSpellingMark({ strokes, left, right, top, bottom }: Piece, line: Extent): boolean {
  if (strokes.length > 1) return false;
  const size = line.bottom - line.top;
  const [width, height] = [(right - left) / size, (bottom - top) / size];
  const end = (bottom - line.top) / size;
  const isApostrophe = height < SHORT && width < SHORT && end < HIGH;
  const isHyphen = height < FLAT && width < LONGEST && end > 0.25 && end < 0.9;
  return isApostrophe || isHyphen;
}
