export type Point = readonly [x: number, y: number];

const along = (steps: number, at: (share: number) => Point): Point[] =>
  Array.from({ length: steps }, (_, step) => at((step + 1) / steps));

function quadratic(from: Point, [cx = 0, cy = 0, x = 0, y = 0]: number[]): Point[] {
  const mix = (t: number, a: number, b: number, c: number) =>
    (1 - t) ** 2 * a + 2 * (1 - t) * t * b + t ** 2 * c;
  return along(12, (t) => [mix(t, from[0], cx, x), mix(t, from[1], cy, y)]);
}

function cubic(from: Point, [ax = 0, ay = 0, bx = 0, by = 0, x = 0, y = 0]: number[]): Point[] {
  const mix = (t: number, a: number, b: number, c: number, d: number) =>
    (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;
  return along(16, (t) => [mix(t, from[0], ax, bx, x), mix(t, from[1], ay, by, y)]);
}

/** An arc around a centre, from one angle to another. Rising angles turn clockwise on the screen. */
function arc([cx = 0, cy = 0, rx = 0, ry = 0, start = 0, end = 0]: number[]): Point[] {
  const steps = Math.max(Math.floor(Math.abs(end - start) / 12), 2);
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = ((start + ((end - start) * step) / steps) * Math.PI) / 180;
    return [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)];
  });
}

/** The count of numbers after each command. */
const OPERANDS: Record<string, number> = { M: 2, L: 2, Q: 4, C: 6, A: 6 };

/** The points of a stroke that is written in commands: "M x y", "L x y", "Q …", "C …", "A cx cy rx ry from to". */
export function strokePoints(stroke: string): Point[] {
  const tokens = stroke.split(' ');
  const points: Point[] = [];
  for (let at = 0; at < tokens.length; ) {
    const command = tokens[at] ?? '';
    const count = OPERANDS[command] ?? 0;
    const numbers = tokens.slice(at + 1, at + 1 + count).map(Number);
    const from = points.at(-1) ?? [0, 0];
    if (command === 'M' || command === 'L') points.push([numbers[0] ?? 0, numbers[1] ?? 0]);
    if (command === 'Q') points.push(...quadratic(from, numbers));
    if (command === 'C') points.push(...cubic(from, numbers));
    if (command === 'A') points.push(...arc(numbers));
    at += 1 + count;
  }
  return points;
}
