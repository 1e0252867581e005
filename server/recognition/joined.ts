import type { InkStroke } from '../../src/core/records/ink';
import { extentOf } from './shape';

/** Wider strokes, in heights of the line, may hold more than one letter. */
const ONE_LETTER = 0.75;
/** A bend counts when it is this deep, in heights of the line. */
const BEND = 0.12;

/** Where the pen has turned upwards again after a low point, on its way to the next letter. */
function crossings([xs, ys]: InkStroke, height: number): number[] {
  const cuts: number[] = [];
  let lowest = 0;
  let highest = 0;
  let falling = true;
  for (let i = 1; i < ys.length; i++) {
    const y = ys[i] as number;
    if (falling) {
      if (y > (ys[lowest] as number)) lowest = i;
      if ((ys[lowest] as number) - y > BEND * height) {
        falling = false;
        highest = i;
      }
    } else {
      if (y < (ys[highest] as number)) highest = i;
      if (y - (ys[highest] as number) > BEND * height || i === ys.length - 1) {
        const [fromX, toX] = [xs[lowest] as number, xs[highest] as number];
        if (toX - fromX > 0.04 * height) cuts.push(Math.round((lowest + highest) / 2));
        falling = true;
        lowest = i;
      }
    }
  }
  return cuts;
}

/** Takes joined letters apart at every place where one may end; too many cuts do no harm. */
export function cutJoined(strokes: InkStroke[]): InkStroke[] {
  const { top, bottom } = extentOf(strokes);
  const height = bottom - top;
  return strokes.flatMap((stroke): InkStroke[] => {
    const { left, right } = extentOf([stroke]);
    if (right - left < ONE_LETTER * height) return [stroke];
    const ends = [0, ...crossings(stroke, height), stroke[0].length - 1];
    return ends.slice(1).flatMap((end, i): InkStroke[] => {
      const start = ends[i] as number;
      return end > start ? [[stroke[0].slice(start, end + 1), stroke[1].slice(start, end + 1)]] : [];
    });
  });
}
