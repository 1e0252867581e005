import type { InkStroke } from '../../src/core/records/ink';

export type Point = [x: number, y: number];
export type Line = Point[];
export interface Glyph {
  /** The strokes of each part: a hurried hand moves and stretches the parts on their own. */
  parts: Line[][];
  /** Its lines are pieces of strokes, which must stay together. */
  whole?: boolean;
}

export type Random = () => number;

/** The same numbers for the same seed. */
export function seeded(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** About normal, between -2.4 and 2.4. */
const spread = (random: Random) => (random() + random() + random() + random() - 2) * 1.2;

export const pick = <T>(items: readonly T[], random: Random): T =>
  items[Math.floor(random() * items.length)] as T;

export function boundsOf(lines: Line[]) {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const line of lines) {
    for (const [x, y] of line) {
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
    }
  }
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: right - left, height: bottom - top };
}

/** Points at equal distances, so that a straight line can bend. */
function resample(line: Line, step: number): Line {
  const points: Line = [line[0] as Point];
  for (let i = 1; i < line.length; i++) {
    const [fromX, fromY] = line[i - 1] as Point;
    const [toX, toY] = line[i] as Point;
    const count = Math.max(1, Math.round(Math.hypot(toX - fromX, toY - fromY) / step));
    for (let k = 1; k <= count; k++) {
      points.push([fromX + ((toX - fromX) * k) / count, fromY + ((toY - fromY) * k) / count]);
    }
  }
  return points;
}

/** Stretches, turns and moves lines about their own middle. */
function shake(lines: Line[], amount: number, size: number, random: Random): Line[] {
  const { x: middleX, y: middleY, width, height } = boundsOf(lines);
  const scaleX = Math.exp(spread(random) * amount * 1.1);
  const scaleY = Math.exp(spread(random) * amount * 1.1);
  const angle = spread(random) * amount * 0.55;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const moveX = spread(random) * amount * (0.3 * width + 0.16 * size);
  const moveY = spread(random) * amount * (0.3 * height + 0.16 * size);
  return lines.map((line) =>
    line.map(([x, y]) => {
      const [dx, dy] = [(x - middleX) * scaleX, (y - middleY) * scaleY];
      return [middleX + dx * cos - dy * sin + moveX, middleY + dx * sin + dy * cos + moveY];
    }),
  );
}

function bend(line: Line, amount: number, random: Random): Line {
  const [startX, startY] = line[0] as Point;
  const [endX, endY] = line.at(-1) as Point;
  const bow = spread(random) * amount;
  const [sideX, sideY] = [-(endY - startY) * bow, (endX - startX) * bow];
  return line.map(([x, y], i) => {
    const share = Math.sin((Math.PI * i) / Math.max(1, line.length - 1));
    return [x + sideX * share, y + sideY * share];
  });
}

/** Pushes lines out of shape as a whole, each part of them a little differently. */
function warp(lines: Line[], amount: number, random: Random): Line[] {
  const { x: middleX, y: middleY, width, height } = boundsOf(lines);
  const size = Math.max(width, height, 1e-6);
  const force = 0.045 * amount * size;
  const waves = Array.from({ length: 4 }, () => {
    const [strength, phase, pace] = [spread(random) * force, random() * 6.3, 2 + random() * 3];
    return (at: number) => strength * Math.sin(phase + pace * at);
  }) as [Wave, Wave, Wave, Wave];
  return lines.map((line) =>
    line.map(([x, y]) => {
      const [u, v] = [(x - middleX) / size, (y - middleY) / size];
      return [x + waves[0](u) + waves[1](v), y + waves[2](u) + waves[3](v)];
    }),
  );
}
type Wave = (at: number) => number;

/** Cuts corners, as speed does. */
function hurry(line: Line, passes: number): Line {
  let points = line;
  for (let pass = 0; pass < passes; pass++) {
    points = points.map((point, i) => {
      const [before, after] = [points[i - 1], points[i + 1]];
      if (!before || !after) return point;
      return [(before[0] + 2 * point[0] + after[0]) / 4, (before[1] + 2 * point[1] + after[1]) / 4];
    });
  }
  return points;
}

/** Does not lift the pen between some strokes. */
function join(lines: Line[], chance: number, size: number, random: Random): Line[] {
  const joined: Line[] = [];
  for (const line of lines) {
    const last = joined.at(-1);
    const [endX, endY] = last?.at(-1) ?? [Infinity, 0];
    const [startX, startY] = line[0] as Point;
    const near = Math.hypot(startX - endX, startY - endY) < size * 0.75;
    if (last && near && random() < chance) last.push(...line);
    else joined.push([...line]);
  }
  return joined;
}

export interface Haste {
  /** 1 is an ordinary quick hand. */
  amount: number;
  /** How often two strokes are joined. */
  joins: number;
}

export function anyHaste(random: Random): Haste {
  return { amount: 0.35 + random() * 0.95, joins: random() < 0.45 ? 0 : random() ** 2 * 0.75 };
}

function draw(parts: Line[][], extent: number, { amount, joins }: Haste, random: Random): Line[] {
  const partAmount = parts.length > 1 ? 0.13 * amount : 0;
  const strokes = parts.flatMap((part) =>
    shake(part, partAmount, extent, random).flatMap((line) => shake([line], 0.1 * amount, extent, random)),
  );
  const passes = Math.floor(random() * 3 * amount);
  return join(strokes, joins, extent, random).map((line) =>
    hurry(bend(resample(line, extent / 18), 0.07 * amount, random), passes),
  );
}

/** The character as a finger might write it, its upper left corner at 0, 0 and about `size` large. */
export function writeByHand(
  glyph: Glyph,
  size: number,
  { amount, joins }: Haste,
  random: Random,
): InkStroke[] {
  const { parts, whole: inOnePiece } = glyph;
  const whole = boundsOf(parts.flat());
  const extent = Math.max(whole.width, whole.height, 1e-6);
  const lines = inOnePiece
    ? parts.flatMap((part) => {
        const lines = part.map((line) => resample(line, extent / 18));
        return warp(shake(lines, 0.13 * amount, extent, random), amount, random);
      })
    : draw(parts, extent, { amount, joins }, random);

  const slant = spread(random) * 0.14 * amount;
  const tilt = spread(random) * 0.07 * amount;
  const stretch = Math.exp(spread(random) * 0.2 * amount);
  const narrowing = spread(random) * 0.14 * amount;
  const waves = [0, 1].map(() => ({
    force: spread(random) * 0.028 * amount,
    phase: random() * 6.3,
    pace: 2 + random() * 5,
  }));
  const tremble = 0.006 * amount * size;
  const placed = lines.map((line) =>
    line.map(([x, y]): Point => {
      const u = (x - whole.x) / extent;
      const v = (y - whole.y) / extent;
      const [acrossX, acrossY] = waves.map(
        ({ force, phase, pace }, axis) => force * Math.sin(phase + pace * (axis ? u : v)),
      );
      return [
        (u * (1 + narrowing * v) + slant * -v + (acrossX ?? 0)) * stretch * size + spread(random) * tremble,
        (v * (1 + narrowing * u) + tilt * u + (acrossY ?? 0)) * size + spread(random) * tremble,
      ];
    }),
  );
  return toInk(placed, 1 + Math.floor(random() * random() * 5));
}

/** In whole points, as a canvas reports them, and few of them from a quick finger. */
function toInk(lines: Line[], every: number): InkStroke[] {
  const { x, y, width, height } = boundsOf(lines);
  return lines.map((line) => {
    const seen = line.filter((_, i) => i % every === 0 || i === line.length - 1);
    return [
      seen.map(([at]) => Math.round(at - x + width / 2)),
      seen.map(([, at]) => Math.round(at - y + height / 2)),
    ];
  });
}
