import type { InkStroke } from '../../src/core/records/ink';

const GRID = 10;
const DIRECTIONS = 4;
export const SHAPE_SIZE = GRID * GRID * DIRECTIONS;
/** The ink is read in steps of this share of the character, so that neither speed nor pixels matter. */
const STEP = 1 / 28;
/** A finger's way is not known more exactly than this, in points of the pad. */
const SURE = 3;
/** A stroke shorter than this is a dot, which counts as a dash of the length after it. */
const DOT = 0.03;
const DASH = 0.08;

export interface Extent {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

export function extentOf(strokes: InkStroke[]): Extent {
  const extent = {
    left: Number.POSITIVE_INFINITY,
    right: Number.NEGATIVE_INFINITY,
    top: Number.POSITIVE_INFINITY,
    bottom: Number.NEGATIVE_INFINITY,
  };
  for (const [xs, ys] of strokes) {
    for (const x of xs) {
      if (x < extent.left) extent.left = x;
      if (x > extent.right) extent.right = x;
    }
    for (const y of ys) {
      if (y < extent.top) extent.top = y;
      if (y > extent.bottom) extent.bottom = y;
    }
  }
  return extent;
}

/**
 * What a character looks like: for each place of a coarse grid, how much ink runs there and which way. The order
 * and the direction of the strokes leave no trace in it, nor does it matter whether strokes were joined.
 */
export function shapeOf(strokes: InkStroke[]): Float32Array {
  const shape = new Float32Array(SHAPE_SIZE);
  const { left, right, top, bottom } = extentOf(strokes);
  const width = right - left;
  const height = bottom - top;
  const size = Math.max(width, height, 1);
  // Wide and narrow hands are evened out, but a dash stays a dash.
  const fill = (share: number) => Math.sin((Math.PI / 2) * (share / size));
  const scaleX = width > 0 ? fill(width) / width : 0;
  const scaleY = height > 0 ? fill(height) / height : 0;
  const step = Math.max(STEP, SURE / size);
  const offsetX = (1 - width * scaleX) / 2 - left * scaleX;
  const offsetY = (1 - height * scaleY) / 2 - top * scaleY;

  for (const [xs, ys] of strokes) {
    const dot = extentOf([[xs, ys]]);
    if (Math.max((dot.right - dot.left) * scaleX, (dot.bottom - dot.top) * scaleY) < DOT) {
      addInk(shape, dot.left * scaleX + offsetX, dot.top * scaleY + offsetY, 0, 1, DASH);
      continue;
    }
    let fromX = (xs[0] as number) * scaleX + offsetX;
    let fromY = (ys[0] as number) * scaleY + offsetY;
    for (let i = 1; i < xs.length; i++) {
      const toX = (xs[i] as number) * scaleX + offsetX;
      const toY = (ys[i] as number) * scaleY + offsetY;
      const distance = Math.hypot(toX - fromX, toY - fromY);
      if (distance < step && i < xs.length - 1) continue;
      const steps = Math.max(1, Math.round(distance / STEP));
      for (let k = 0; k < steps; k++) {
        const at = (k + 0.5) / steps;
        addInk(
          shape,
          fromX + (toX - fromX) * at,
          fromY + (toY - fromY) * at,
          toX - fromX,
          toY - fromY,
          distance / steps,
        );
      }
      fromX = toX;
      fromY = toY;
    }
  }
  for (let i = 0; i < SHAPE_SIZE; i++)
    shape[i] = Math.min(2, Math.sqrt(Math.max(0, (shape[i] as number) * GRID)));
  return shape;
}

/** Shares a bit of line out among the four nearest places and the two nearest directions. */
function addInk(shape: Float32Array, x: number, y: number, dx: number, dy: number, length: number): void {
  if (length === 0) return;
  const turn = ((Math.atan2(dy, dx) / Math.PI + 1) * DIRECTIONS) % DIRECTIONS;
  const direction = Math.floor(turn);
  const nextShare = turn - direction;
  const column = x * (GRID - 1);
  const row = y * (GRID - 1);
  const column0 = Math.min(GRID - 2, Math.max(0, Math.floor(column)));
  const row0 = Math.min(GRID - 2, Math.max(0, Math.floor(row)));
  const right = column - column0;
  const down = row - row0;
  for (let corner = 0; corner < 4; corner++) {
    const share = length * (corner & 1 ? right : 1 - right) * (corner & 2 ? down : 1 - down);
    const place = ((row0 + (corner >> 1)) * GRID + column0 + (corner & 1)) * DIRECTIONS;
    shape[place + direction] = (shape[place + direction] as number) + share * (1 - nextShare);
    const next = place + ((direction + 1) % DIRECTIONS);
    shape[next] = (shape[next] as number) + share * nextShare;
  }
}
