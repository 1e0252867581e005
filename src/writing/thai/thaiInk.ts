import { type BrushPoint, brushBody } from './brushBody';

/** The way of a brush that uncovers one stroke of a letter. */
export interface ThaiInkStroke {
  points: BrushPoint[];
  /** The way's length up to each point. */
  lengths: number[];
  totalLength: number;
}

/** A letter of the font, in a square of 100 of its own. */
export interface ThaiInkGlyph {
  box: [x: number, y: number, width: number, height: number];
  outline: string;
  /** In the order of writing. */
  strokes: ThaiInkStroke[];
}

interface GlyphData {
  box: number[];
  outline: string;
  strokes: number[][];
}

let table: Record<string, GlyphData> = {};
const glyphs = new Map<string, ThaiInkGlyph>();

/** Fetches the letters, which only the Thai edition needs. */
export async function loadThaiInk(): Promise<void> {
  table = (await import('../../data/strokes/thai.json')).default;
}

function inkStroke(numbers: number[]): ThaiInkStroke {
  const points = Array.from(
    { length: numbers.length / 3 },
    (_, i) => numbers.slice(3 * i, 3 * i + 3) as BrushPoint,
  );
  let totalLength = 0;
  const lengths = points.map(([x, y], i) => {
    const [fromX, fromY] = points[i - 1] ?? [x, y];
    totalLength += Math.hypot(x - fromX, y - fromY);
    return totalLength;
  });
  return { points, lengths, totalLength };
}

/** The letter's shape and strokes, once the letters are fetched. */
export function thaiInkGlyph(char: string): ThaiInkGlyph | undefined {
  const data = Object.hasOwn(table, char) ? table[char] : undefined;
  if (!data) return undefined;
  let glyph = glyphs.get(char);
  if (!glyph) {
    glyph = { ...data, box: data.box as ThaiInkGlyph['box'], strokes: data.strokes.map(inkStroke) };
    glyphs.set(char, glyph);
  }
  return glyph;
}

const bodies = new WeakMap<ThaiInkStroke, string[]>();

/** What each piece of the way uncovers. */
function inkBodies(stroke: ThaiInkStroke): string[] {
  let ink = bodies.get(stroke);
  if (!ink) {
    ink = stroke.points.slice(1).map((to, i) => brushBody(stroke.points[i] as BrushPoint, to));
    bodies.set(stroke, ink);
  }
  return ink;
}

/** A piece of uncovered ink, as path data; to be seen only within the outline. */
export interface ThaiInkPart {
  path: string;
}

const wholes = new WeakMap<ThaiInkStroke, string>();

/** The whole ink of a stroke. */
export function thaiInkFull(stroke: ThaiInkStroke): string {
  const whole = wholes.get(stroke) ?? inkBodies(stroke).join('');
  wholes.set(stroke, whole);
  return whole;
}

/** What the brush has uncovered after this share of its way. */
export function thaiInkParts(stroke: ThaiInkStroke, progress: number): ThaiInkPart[] {
  if (progress <= 0) return [];
  if (progress >= 0.999) return [{ path: thaiInkFull(stroke) }];
  const ink = inkBodies(stroke);
  const { points, lengths } = stroke;
  const reached = progress * stroke.totalLength;
  const next = lengths.findIndex((length) => length > reached);
  const [from, to] = [points[next - 1], points[next]];
  if (!from || !to) return [{ path: thaiInkFull(stroke) }];
  const start = lengths[next - 1] ?? 0;
  const share = (reached - start) / ((lengths[next] ?? 0) - start);
  const head = from.map((value, axis) => value + share * ((to[axis] ?? 0) - value)) as BrushPoint;
  return [{ path: ink.slice(0, next - 1).join('') + (share > 0 ? brushBody(from, head) : '') }];
}
