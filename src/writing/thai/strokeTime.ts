const SHORTEST_MS = 220;
const LONGEST_MS = 1700;
/** For a stroke as long as the line is high. */
const LINE_HIGH_MS = 950;

/** How long a Thai stroke is drawn. */
export const strokeTime = (length: number, lineHeight: number): number =>
  Math.min(LONGEST_MS, Math.max(SHORTEST_MS, (length / lineHeight) * LINE_HIGH_MS));
