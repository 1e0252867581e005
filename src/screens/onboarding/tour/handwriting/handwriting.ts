import { HANDWRITING_GLYPHS, HANDWRITING_WORDS } from './glyphs';
import { drawnStroke, type HandwritingLayout, lengthOf, sum } from './stroke';
import { type Point, strokePoints } from './strokePoints';

const BOX = { width: 264, height: 170, x: 175, y: 215 };
/** Lengths that set the time for a dot and for lifting the pen. */
const SHORTEST = 14;
const LIFT = 26;
const GAP = 0.14;

/** The strokes of a word on one line, in the units of its glyphs. */
function inARow(names: readonly string[]): Point[][] {
  const strokes: Point[][] = [];
  let pen = 0;
  for (const name of names) {
    const glyph = HANDWRITING_GLYPHS[name];
    if (!glyph) continue;
    const start = pen;
    for (const stroke of glyph.strokes) strokes.push(strokePoints(stroke).map(([x, y]) => [x + start, y]));
    pen += glyph.advance + GAP;
  }
  return strokes;
}

/** As large as fits, in its own proportions, in the middle of the box. */
function fitIntoBox(strokes: Point[][]): { scale: number; fitted: Point[][] } {
  const range = (axis: 0 | 1) => {
    const values = strokes.flat().map((point) => point[axis]);
    const [least, most] = [Math.min(...values), Math.max(...values)];
    return { size: Math.max(most - least, 0.01), middle: (least + most) / 2 };
  };
  const [x, y] = [range(0), range(1)];
  const scale = Math.min(BOX.width / x.size, BOX.height / y.size);
  const fitted = strokes.map((stroke) =>
    stroke.map(([px, py]): Point => [(px - x.middle) * scale + BOX.x, (py - y.middle) * scale + BOX.y]),
  );
  return { scale, fitted };
}

/** Glyphs with much ink need a finer pen. */
function penWidth(names: readonly string[], scale: number): number {
  const glyphs = names.flatMap((name) => HANDWRITING_GLYPHS[name] ?? []);
  const isComplex = glyphs.some(({ strokes, advance }) => strokes.length > 2 || advance > 1);
  return Math.max(6, isComplex ? Math.min(scale * 0.085, 9) : Math.min(scale * 0.17, 11));
}

function layOut(names: readonly string[]): HandwritingLayout {
  const { scale, fitted } = fitIntoBox(inARow(names));
  const times = fitted.map((points) => Math.max(lengthOf(points), SHORTEST));
  const total = sum(times) + LIFT * Math.max(times.length - 1, 0);
  const strokes = fitted.map((points, at) => {
    const from = sum(times.slice(0, at)) + LIFT * at;
    return drawnStroke(points, [from / total, (from + (times[at] ?? 0)) / total]);
  });
  return { strokes, lineWidth: penWidth(names, scale) };
}

const layouts = new Map<string, HandwritingLayout | null>();

/** How a word is written by hand in a row of glyphs; null for one that has none here. */
export function handwritingWord(word: string): HandwritingLayout | null {
  const known = layouts.get(word);
  if (known !== undefined) return known;
  const names = Object.hasOwn(HANDWRITING_WORDS, word) ? HANDWRITING_WORDS[word] : undefined;
  const layout = names ? layOut(names) : null;
  layouts.set(word, layout);
  return layout;
}

/** When each stroke is drawn, if the word is written between these two positions of the loop. */
export const handwritingWindows = ({ strokes }: HandwritingLayout, start: number, end: number) =>
  strokes.map(({ span: [from, to] }) => [start + from * (end - start), start + to * (end - start)] as const);
