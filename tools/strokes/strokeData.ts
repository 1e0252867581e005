/*
 * Turns stroke sources on disk into lines of points that the scripts can draw with. KanjiVG and
 * the Hershey fonts come as SVG paths and go through svgLines, which flattens curves with curve;
 * the Chinese medians and the handwriting fonts are JSON. Nothing is cached, so each call reads
 * its file again. The two single-character readers return null when a file is absent, whereas the
 * font readers throw.
 */
import { existsSync, readFileSync } from 'node:fs';
import type { InkStroke } from '../../src/core/records/ink';
import { type Glyph, type Line, type Point, pick, type Random } from './hand';

/** Where the packages are unpacked and the intermediate files lie. */
export const WORK = process.env.STROKES ?? '/tmp/strokes';

const OPERANDS: Record<string, number> = { m: 2, l: 2, c: 6, s: 4 };

/**
 * Eight points of a cubic Bézier curve, at t = 1/8 to 1. The starting point is left out because
 * the line already ends with it.
 */
function curve(from: Point, one: Point, two: Point, to: Point): Line {
  return Array.from({ length: 8 }, (_, i): Point => {
    const t = (i + 1) / 8;
    const s = 1 - t;
    const mix = (axis: 0 | 1) =>
      s ** 3 * from[axis] + 3 * s * s * t * one[axis] + 3 * s * t * t * two[axis] + t ** 3 * to[axis];
    return [mix(0), mix(1)];
  });
}

/** The lines of an SVG path; each "M" begins one. */
function svgLines(path: string): Line[] {
  const lines: Line[] = [];
  // Numbers may follow each other without a separator: "c1.5.5-2" gives c, 1.5, .5 and -2.
  const tokens = path.match(/[a-z]|-?\d*\.?\d+(?:e-?\d+)?/gi) ?? [];
  let command = '';
  let at: Point = [0, 0];
  let control: Point = at;
  for (let i = 0; i < tokens.length; ) {
    // A path may leave out a repeated command, so without a letter here the last one still holds.
    if (/[a-z]/i.test(tokens[i] as string)) {
      command = tokens[i] as string;
      i++;
    }
    const kind = command.toLowerCase();
    const relative = command === kind;
    const count = OPERANDS[kind] ?? 0;
    const numbers = tokens.slice(i, i + count).map(Number);
    i += count;
    // Relative points count from where the command began, so "at" must not move until all points
    // of a curve are read.
    const point = (k: number): Point => [
      (numbers[k] as number) + (relative ? at[0] : 0),
      (numbers[k + 1] as number) + (relative ? at[1] : 0),
    ];
    if (kind === 'm') {
      at = point(0);
      lines.push([at]);
      // Further pairs after a move are lines by the rules of SVG, not new moves.
      command = relative ? 'l' : 'L';
    } else if (kind === 'l') {
      at = point(0);
      lines.at(-1)?.push(at);
    } else if (kind === 'c' || kind === 's') {
      const short = kind === 's';
      // The short form mirrors the last control point about the current one: at (10, 10), a
      // control of (8, 6) gives (12, 14).
      const first: Point = short ? [2 * at[0] - control[0], 2 * at[1] - control[1]] : point(0);
      const second = point(short ? 0 : 2);
      const end = point(short ? 2 : 4);
      lines.at(-1)?.push(...curve(at, first, second, end));
      // The control is kept for a following "s", and the reset below is skipped. After any other
      // command the control is the current point, so an "s" there starts with no bend of its own.
      [at, control] = [end, second];
      continue;
    }
    control = at;
  }
  return lines;
}

/** KanjiVG's strokes of a kana, kanji, letter or digit, in writing order. */
export function kanjiVG(char: string): Line[] | null {
  // Files are named by code point in five hexadecimal digits: あ is 03042.
  const code = char.codePointAt(0)?.toString(16).padStart(5, '0');
  const file = `${WORK}/madcat-kanjivg-5.0.0/dist/main/${code}.svg`;
  if (!existsSync(file)) return null;
  // The space before "d" keeps id attributes from matching.
  return [...readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"/g)].flatMap(([, path]) =>
    svgLines(path as string),
  );
}

/** The strokes of a Chinese character in Chinese order. */
export function hanzi(char: string): Line[] | null {
  const file = `${WORK}/hanzi-writer-data-2.0.1/${char}.json`;
  if (!existsSync(file)) return null;
  const { medians } = JSON.parse(readFileSync(file, 'utf8')) as { medians: Line[] };
  // The medians count y upwards; taking it from 900 makes it grow downwards, as in the ink.
  return medians.map((line) => line.map(([x, y]): Point => [x, 900 - y]));
}

/** A single-line font: its letters as lines, the baseline at 0. */
export function hersheyFont(name: string): Map<string, Line[]> {
  const font = readFileSync(`${WORK}/hersheytext-2.0.0/svg_fonts/${name}.svg`, 'utf8');
  const letters = new Map<string, Line[]>();
  for (const [, char, path] of font.matchAll(/<glyph unicode="([^"]+)"[^>]* d="([^"]+)"/g)) {
    // A letter may be given as a hexadecimal entity: "&#x41;" becomes A.
    const plain = (char as string).replace(/&#x([\da-f]+);/i, (_, code) =>
      String.fromCodePoint(Number.parseInt(code, 16)),
    );
    // A move with nothing drawn after it leaves a single point, which is no stroke.
    const lines = svgLines(path as string).filter((line) => line.length > 1);
    letters.set(
      plain,
      lines.map((line) => line.map(([x, y]): Point => [x, -y])),
    );
  }
  return letters;
}

type Letters = [char: string, strokes: InkStroke[]][];

/** The centre lines of handwriting fonts, as centre_lines.py writes them, one font after the other. */
export function fontHands(name: string): Map<string, Line[]>[] {
  const fonts = JSON.parse(readFileSync(`${WORK}/${name}.json`, 'utf8')) as Letters[];
  return fonts.map(
    (letters) =>
      new Map(
        letters.map(([char, strokes]) => [
          char,
          strokes.map(([xs, ys]) => xs.map((x, i): Point => [x, ys[i] as number])),
        ]),
      ),
  );
}

/** Each letter as every font has it. */
export function fontLetters(name: string): Map<string, Line[][]> {
  const letters = new Map<string, Line[][]>();
  // A font that lacks a letter adds nothing, so the lists can differ in length and an index does
  // not tell the font.
  for (const [char, lines] of fontHands(name).flatMap((font) => [...font]))
    letters.set(char, [...(letters.get(char) ?? []), lines]);
  return letters;
}

/** One of the drawings, whose lines are pieces of strokes. */
export const inOnePiece = (drawings: Line[][], random: Random): Glyph => ({
  parts: [pick(drawings, random)],
  whole: true,
});
