const WIDTH = 7;
const FINEST = 3;
const CROWDED = 60;

/** In a square of 100. The many strokes of a kanji would run into one with a broad pen. */
export const penWidth = (strokes: number): number =>
  Math.min(WIDTH, Math.max(FINEST, CROWDED / Math.max(1, strokes)));
