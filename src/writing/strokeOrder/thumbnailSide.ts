export const THUMBNAIL_GAP = { within: 4, between: 14 };
const LARGEST = 38;
const SMALLEST = 24;

/** The pictures shrink to fit next to each other before their strip has to scroll. */
export function thumbnailSide(width: number, strokes: number, groups: number): number {
  if (width === 0) return LARGEST;
  const gaps = THUMBNAIL_GAP.within * (strokes - groups) + THUMBNAIL_GAP.between * (groups - 1);
  return Math.min(LARGEST, Math.max(SMALLEST, (width - gaps) / Math.max(1, strokes)));
}
