import letters from '../../src/data/strokes/thai.json';

type Point = [x: number, y: number];
interface Letter {
  box: number[];
  outline: string;
  strokes: number[][];
}

const table: Record<string, Letter> = letters;
const COVERED = 0.99;

/** The corners of an outline, its curves as short lines. */
function contoursOf(outline: string): Point[][] {
  const contours: Point[][] = [];
  for (const [, command = '', list = ''] of outline.matchAll(/([MLQ])([^MLQZ]*)/g)) {
    const [a = 0, b = 0, c = 0, d = 0] = list.split(' ').map(Number);
    if (command === 'M') contours.push([]);
    const contour = contours.at(-1) ?? [];
    const [x, y] = contour.at(-1) ?? [a, b];
    if (command === 'Q') {
      for (let t = 0.25; t <= 1; t += 0.25) {
        const s = 1 - t;
        contour.push([s * s * x + 2 * s * t * a + t * t * c, s * s * y + 2 * s * t * b + t * t * d]);
      }
    } else contour.push([a, b]);
  }
  return contours;
}

function isInside(contours: Point[][], x: number, y: number): boolean {
  let turns = 0;
  for (const contour of contours) {
    for (const [i, [x1, y1]] of contour.entries()) {
      const [x0, y0] = contour.at(i - 1) as Point;
      if (y0 <= y === y1 <= y) continue;
      if (x0 + ((y - y0) / (y1 - y0)) * (x1 - x0) > x) turns += y1 > y0 ? 1 : -1;
    }
  }
  return turns !== 0;
}

function isUnderBrush(stroke: number[], x: number, y: number): boolean {
  for (let i = 3; i < stroke.length; i += 3) {
    const [x0 = 0, y0 = 0, r0 = 0, x1 = 0, y1 = 0, r1 = 0] = stroke.slice(i - 3, i + 3);
    const length = (x1 - x0) ** 2 + (y1 - y0) ** 2 || 1;
    const share = Math.min(1, Math.max(0, ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / length));
    const away = Math.hypot(x0 + share * (x1 - x0) - x, y0 + share * (y1 - y0) - y);
    if (away <= r0 + share * (r1 - r0)) return true;
  }
  return false;
}

/** How much of the letter its strokes uncover. */
function coverage({ outline, strokes }: Letter): number {
  const contours = contoursOf(outline);
  let [inside, covered] = [0, 0];
  for (let x = 0.5; x < 100; x++) {
    for (let y = 0.5; y < 100; y++) {
      if (!isInside(contours, x, y)) continue;
      inside++;
      if (strokes.some((stroke) => isUnderBrush(stroke, x, y))) covered++;
    }
  }
  return covered / inside;
}

/** The way of a stroke, with two points a unit. */
function stepsOf(stroke: number[]): Point[] {
  const steps: Point[] = [];
  for (let i = 3; i < stroke.length; i += 3) {
    const [x0 = 0, y0 = 0, , x1 = 0, y1 = 0] = stroke.slice(i - 3, i + 2);
    const count = Math.max(1, Math.round(2 * Math.hypot(x1 - x0, y1 - y0)));
    for (let k = 0; k < count; k++) steps.push([x0 + ((x1 - x0) * k) / count, y0 + ((y1 - y0) * k) / count]);
  }
  return steps;
}

/** The pen goes back the way it came at the foot of ค, and no sign has a foot shorter than this. */
const SHORTEST_FOOT = 16;
/** In a corner the ways in and out lie side by side for less than this. */
const LONGEST_CORNER = 4;

/** Whether the pen leaves its way for a moment, and nobody would write that. */
function hasSpur(stroke: number[]): boolean {
  const steps = stepsOf(stroke);
  const isBeside = (turn: number, far: number) => {
    const [before, after] = [steps[turn - far], steps[turn + far]];
    return before && after && Math.hypot(before[0] - after[0], before[1] - after[1]) < 1.5;
  };
  return steps.some((_, turn) => {
    let far = 1;
    while (isBeside(turn, far)) far++;
    return far >= 2 * LONGEST_CORNER && far < 2 * SHORTEST_FOOT;
  });
}

/** What is wrong with the letters that the Thai words are traced with. */
export function thaiLetterFaults(words: string[]): string[] {
  const missing = new Set(
    words
      .join('')
      .match(/[\u0e00-\u0e7f]/g)
      ?.filter((char) => !table[char]),
  );
  const faults = Array.from(missing, (char) => `${char}: a word needs it, and nobody has drawn it`);
  for (const [char, letter] of Object.entries(table)) {
    const numbers = (letter.outline.match(/[\d.-]+/g) ?? []).map(Number);
    const places = letter.strokes.flatMap((stroke) => stroke.filter((_, i) => i % 3 < 2));
    if ([...letter.box, ...numbers, ...places].some((at) => !(at >= 0 && at <= 100))) {
      faults.push(`${char}: reaches out of its square of 100`);
    }
    if (letter.strokes.some((stroke) => stroke.length < 6)) faults.push(`${char}: has a stroke of one point`);
    if (letter.strokes.some(hasSpur)) faults.push(`${char}: the pen runs back on its own way`);
    const share = coverage(letter);
    if (share < COVERED) faults.push(`${char}: ${Math.round((1 - share) * 1000) / 10} % stay faint`);
  }
  return faults;
}
