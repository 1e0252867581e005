import { readFileSync } from 'node:fs';
import type { InkStroke } from '../../src/core/records/ink';
import { boundsOf, type Line, type Point } from './hand';

/** The letters of one person, each as its strokes. */
export type Person = ReadonlyMap<string, Line[]>;

type Drawings = Record<string, InkStroke[]>;

/** Nothing is learned from the last ones of each script: they tell how well a stranger is read. */
const STRANGERS = 3;

const drawings = JSON.parse(readFileSync(new URL('./hands.json', import.meta.url), 'utf8')) as Record<
  'latin' | 'korean' | 'katakana',
  Drawings[]
>;

const toPerson = (letters: Drawings): Person =>
  new Map(
    Object.entries(letters).map(([char, strokes]) => [
      char,
      strokes.map(([xs, ys]) => xs.map((x, i): Point => [x, ys[i] as number])),
    ]),
  );

export const teachers = (script: keyof typeof drawings): Person[] =>
  drawings[script].slice(0, -STRANGERS).map(toPerson);

export const strangers = (script: keyof typeof drawings): Person[] =>
  drawings[script].slice(-STRANGERS).map(toPerson);

/** Lines as large as others and in their place; what is only a dash keeps its form. */
export function inPlaceOf(model: Line[], lines: Line[]): Line[] {
  const from = boundsOf(lines);
  const to = boundsOf(model);
  const longest = Math.max(to.width, to.height) / Math.max(from.width, from.height, 1);
  const scale = (size: number, wanted: number) => (wanted > 0 && size > 0 ? wanted / size : longest);
  const scaleX = Math.min(scale(from.width, to.width), 3 * longest);
  const scaleY = Math.min(scale(from.height, to.height), 3 * longest);
  return lines.map((line) =>
    line.map(([x, y]): Point => [to.x + (x - from.x) * scaleX, to.y + (y - from.y) * scaleY]),
  );
}
