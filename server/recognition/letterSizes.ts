import { SAME } from './latin';
import type { Extent } from './shape';

/** How far a letter reaches over its base line and under it, in heights of an x. */
type Reach = [over: number, under: number];

const TALL = 1.65;
const UNDER = 0.6;

function reachOf(char: string): Reach {
  const [letter = '', ...marks] = char.normalize('NFD');
  let [over, under]: Reach = [1, 0];
  if (/[bdfhklđß\d]/.test(letter) || letter !== letter.toLowerCase()) over = TALL;
  else if (/[tij]/.test(letter)) over = 1.45;
  if (/[gjpqy]/.test(letter)) under = UNDER;
  for (const mark of marks) {
    if (mark === '\u0323' || mark === '\u0327') under += 0.4;
    else if (mark !== '\u031b') over = letter === 'i' ? 1.6 : over + 0.5;
  }
  return [over, under];
}

const known = new Map<string, Reach>();
export function reach(char: string): Reach {
  const found = known.get(char) ?? reachOf(char);
  known.set(char, found);
  return found;
}

/** What the worst-placed letter can cost, and how fast the cost grows. */
const MOST = 3;
const SEVERITY = 9;

/** What speaks against a letter of this width, in heights of an x. */
function tooWide(char: string, width: number): number {
  const excess = width - (/[mwæœ]/i.test(char) ? 2.3 : 1.7);
  return excess > 0 ? Math.min(MOST, 3 * excess) : 0;
}

/**
 * How badly letters of these sizes fit on one line, as a logarithm: what tells n from h and e from l. The base line
 * and the height of an x are those that suit the text best.
 */
export function misfit(chars: string[], places: Extent[]): number {
  if (chars.length < 2) return 0;
  // Each edge is at `base - size * level`.
  const edges = chars.flatMap((char, i): [level: number, at: number][] => {
    const [over, under] = reach(char);
    const { top, bottom } = places[i] as Extent;
    return [
      [over, top],
      [-under, bottom],
    ];
  });
  const mean = (values: number[]) => values.reduce((a, b) => a + b, 0) / values.length;
  const level = mean(edges.map(([value]) => value));
  const at = mean(edges.map(([, value]) => value));
  const spread = mean(edges.map(([value]) => (value - level) ** 2));
  const together = mean(edges.map(([value, place]) => (value - level) * (place - at)));
  const size = -together / spread;
  if (size <= 0) return -MOST * chars.length;
  const tooHigh = edges.reduce((sum, [value, place], i) => {
    const off = (place - at) / size + (value - level);
    // A large one of these was read as a small one.
    const isTop = i % 2 === 0 && SAME.test(chars[i / 2] ?? '');
    const least = isTop ? Math.min(Math.abs(off), Math.abs(off + TALL - 1)) : off;
    return sum + Math.min(MOST, SEVERITY * least * least) / 2;
  }, 0);
  return places.reduce(
    (sum, { left, right }, i) => sum - tooWide(chars[i] ?? '', (right - left) / size),
    -tooHigh,
  );
}
