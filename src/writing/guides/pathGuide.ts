import { readPath } from '../strokes/jamoPaths';
import type { GuideCommand, GuideStroke } from './guideStroke';

/** With control points at this share of the way to the corner, a quarter circle comes out round. */
export const ROUND = 0.5523;
const EXACT = 2 / 3;

/** A circle as it is written: from its top to the left and around. */
function circle(x: number, y: number, r: number): GuideCommand[] {
  const k = r * ROUND;
  return [
    { t: 'm', p: [x, y - r] },
    { t: 'c', p: [x - k, y - r, x - r, y - k, x - r, y] },
    { t: 'c', p: [x - r, y + k, x - k, y + r, x, y + r] },
    { t: 'c', p: [x + k, y + r, x + r, y + k, x + r, y] },
    { t: 'c', p: [x + r, y - k, x + k, y - r, x, y - r] },
  ];
}

/** A path of the letter tables, in a square of 100, as a guide stroke; `bend` says how a "Q" nears its corner. */
export function guideOfPath(path: string, bend = EXACT): GuideStroke {
  const commands: GuideCommand[] = [];
  let [x, y] = [0, 0];
  for (const { command, values } of readPath(path)) {
    const [a = 0, b = 0, c = 0, d = 0] = values.map((value) => value / 100);
    if (command === 'O') commands.push(...circle(a, b, c));
    else if (command === 'Q') {
      const towards = (from: number, corner: number) => from + bend * (corner - from);
      commands.push({ t: 'c', p: [towards(x, a), towards(y, b), towards(c, a), towards(d, b), c, d] });
      [x, y] = [c, d];
    } else {
      [x, y] = command === 'H' ? [a, y] : command === 'V' ? [x, a] : [a, b];
      commands.push({ t: command === 'M' ? 'm' : 'l', p: [x, y] });
    }
  }
  return { commands };
}
