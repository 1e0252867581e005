import { reach } from '../../server/recognition/letterSizes';
import type { InkStroke } from '../../src/core/records/ink';
import { boundsOf, type Glyph, type Haste, type Line, type Random, writeByHand } from './hand';
import type { Script } from './samples';

/** Over its line and under it, in heights of a small letter. */
type Reach = [over: number, under: number];

const APOSTROPHE: Line = [
  [2, 0],
  [0, 10],
];
const HYPHEN: Line = [
  [0, 1],
  [20, 0],
];
/** The marks that words are spelt with, and where they stand. */
const MARKS: Record<string, { line: Line; place: Reach }> = {
  "'": { line: APOSTROPHE, place: [1.6, -1.1] },
  '’': { line: APOSTROPHE, place: [1.6, -1.1] },
  '-': { line: HYPHEN, place: [0.55, -0.5] },
};

/** Where Russian letters stand; those of the second kind only in joined writing, in which they are long. */
const RUSSIAN: [letters: RegExp, place: Reach][] = [
  [/[бА-ЯЁ]/, [1.65, 0]],
  [/[ру]/, [1, 0.6]],
  [/ф/, [1.5, 0.6]],
  [/[цщ]/, [1, 0.25]],
];
const LONG_IF_JOINED: [letters: RegExp, place: Reach][] = [
  [/в/, [1.65, 0]],
  [/[дз]/, [1, 0.6]],
];
const LONG = 1.5;

function reachOf(char: string, { parts }: Glyph): Reach {
  if (/[\p{Script=Latin}\d]/u.test(char)) return reach(char);
  if (/\p{Script=Cyrillic}/u.test(char)) {
    const { width, height } = boundsOf(parts.flat());
    const places = height > LONG * width ? [...RUSSIAN, ...LONG_IF_JOINED] : RUSSIAN;
    const [over, under] = places.find(([letters]) => letters.test(char))?.[1] ?? [1, 0];
    return [/[йё]/i.test(char) ? over + 0.5 : over, under];
  }
  if (!/\p{Script=Thai}/u.test(char)) return /[っゃゅょッャュョ]/.test(char) ? [0.65, 0] : [1, 0];
  const all = boundsOf(parts.flat());
  const letter = boundsOf(parts[0] ?? []);
  const bottom = letter.y + letter.height / 2;
  const under = (all.y + all.height / 2 - bottom) / letter.height;
  return [all.height / letter.height - under, under];
}

const extent = (ink: InkStroke[], axis: 0 | 1) => {
  const values = ink.flatMap((stroke) => stroke[axis]);
  return { least: Math.min(...values), most: Math.max(...values) };
};

const NARROW = 0.35;
const SQUARE = /[\p{Script=Hangul}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** Characters side by side on a line, closer together or farther apart from word to word; `size` is that of an x or 가. */
export function writeWord(
  { glyph, split }: Script,
  text: string,
  haste: Haste,
  random: Random,
  size = (SQUARE.test(text) ? 50 : 26) * (1 + random() * 0.6),
): InkStroke[] {
  const isSquare = SQUARE.test(text);
  const apart = random() * 0.4 - 0.1;
  let x = 0;
  return (split?.(text) ?? [...text]).flatMap((char) => {
    if (char === ' ') {
      x += Math.round(0.6 * size);
      return [];
    }
    const mark = MARKS[char];
    const drawn = mark ? { parts: [[mark.line]] } : glyph(char, random);
    const { width, height } = boundsOf(drawn.parts.flat());
    const [over, under] = mark?.place ?? reachOf(char, drawn);
    // What is flat, such as 一 or a hyphen, is as wide as others.
    const flat = mark ? 0.7 : isSquare ? 1 : Infinity;
    const scale = Math.min((over + under) / Math.max(height, 1), flat / Math.max(width, 1));
    const ink = writeByHand(drawn, scale * Math.max(width, height) * size, haste, random);
    const [xs, ys] = [extent(ink, 0), extent(ink, 1)];
    // Nobody writes the sticks of "ill" as close together as round letters.
    const bearing = mark ? 0.15 * size : Math.max(0, (NARROW * size - xs.most + xs.least) / 2);
    const left = Math.round(x + bearing);
    const middle = ((under - over) / 2 + (random() - 0.5) * 0.1) * size;
    const down = Math.round(middle - (ys.least + ys.most) / 2);
    x = left + xs.most + Math.round(bearing + (mark ? 0 : apart * (0.7 + random() * 0.6) * size));
    return ink.map(
      ([across, heights]): InkStroke => [across.map((at) => at + left), heights.map((at) => at + down)],
    );
  });
}
