import { follow, type Timeline } from './timeline';

/** The place of the fingertip at a position of the loop, its size, and whether it is visible (0 or 1). */
export type FingerKeyframe = [position: number, x: number, y: number, scale: number, opacity: number];

export function fingerStyle(p: Timeline, track: readonly FingerKeyframe[]) {
  const column = (at: 1 | 2 | 3 | 4) => follow(p, ...track.map((row): [number, number] => [row[0], row[at]]));
  return {
    opacity: column(4),
    transform: [{ translateX: column(1) }, { translateY: column(2) }, { scale: column(3) }],
  };
}
