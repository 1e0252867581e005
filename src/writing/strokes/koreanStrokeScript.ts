/*
 * Turns Korean text into strokes made of points. Each syllable is split into letters, and each
 * letter into basic letters with a box inside the syllable's square of 100. The path of every
 * basic letter is flattened to points in its own square and then scaled into that box. Strokes
 * come out in writing order, and a parallel list tells how many belong to each letter.
 */
import {
  COMPOUND_CONSONANTS,
  type HangulSyllable,
  splitSyllable,
  type VowelShape,
  vowelShape,
} from '../../lang/korean/hangulLetters';
import { JAMO_PATHS, readPath } from './jamoPaths';

export type StrokePoint = [x: number, y: number];
type Box = [x: number, y: number, width: number, height: number];

export interface KoreanStroke {
  /** Index of the syllable in the text. */
  syllable: number;
  /** The letter's place in its syllable: 0 initial, 1 vowel, 2 final. */
  jamo: number;
  /**
   * Runs on through both parts of a doubled or mixed letter: in ㅘ the strokes of ㅗ are 0 and 1,
   * those of ㅏ 2 and 3.
   */
  indexInJamo: number;
  jamoLetter: string;
  /** In the syllable's own square of 100. */
  points: StrokePoint[];
}

export interface KoreanStrokeScript {
  /**
   * Without whitespace, so a stroke's syllable index counts into this list and not into the text
   * as typed.
   */
  syllables: string[];
  strokes: KoreanStroke[];
  /**
   * In the same order as the strokes, so adding up the counts finds where a letter's strokes
   * begin.
   */
  jamo: { syllable: number; index: number; letter: string; strokeCount: number }[];
}

interface Unit {
  letter: string;
  box: Box;
}

/**
 * The order of the two parts must match the order of the two vowel boxes in the mixed places,
 * because they are paired by index.
 */
const COMPOUND_VOWELS: Record<string, [under: string, beside: string]> = {
  ㅘ: ['ㅗ', 'ㅏ'],
  ㅙ: ['ㅗ', 'ㅐ'],
  ㅚ: ['ㅗ', 'ㅣ'],
  ㅝ: ['ㅜ', 'ㅓ'],
  ㅞ: ['ㅜ', 'ㅔ'],
  ㅟ: ['ㅜ', 'ㅣ'],
  ㅢ: ['ㅡ', 'ㅣ'],
};

interface Places {
  initial: Box;
  /** A mixed vowel has two parts: under the initial, then beside it. */
  vowel: Box[];
  final?: Box;
}

/**
 * Boxes in the syllable's square of 100. A final squeezes the other letters upwards: in the
 * vertical shape the initial shrinks from 68 to 44 in height and the vowel from 92 to 60. Every
 * final starts at 64, below the lowest edge of the other boxes, which is 62.
 */
const PLACES: Record<VowelShape, { open: Places; closed: Places }> = {
  vertical: {
    open: { initial: [6, 16, 54, 68], vowel: [[62, 4, 32, 92]] },
    closed: { initial: [6, 8, 52, 44], vowel: [[60, 2, 34, 60]], final: [18, 64, 64, 32] },
  },
  horizontal: {
    open: { initial: [22, 6, 56, 46], vowel: [[6, 56, 88, 38]] },
    closed: { initial: [24, 2, 52, 30], vowel: [[6, 34, 88, 26]], final: [24, 64, 52, 32] },
  },
  mixed: {
    open: {
      initial: [10, 4, 48, 42],
      vowel: [
        [2, 44, 70, 44],
        [72, 2, 26, 96],
      ],
    },
    closed: {
      initial: [10, 2, 46, 30],
      vowel: [
        [2, 30, 70, 28],
        [72, 0, 26, 62],
      ],
      final: [18, 64, 64, 34],
    },
  },
};

function consonantUnits(letter: string, box: Box): Unit[] {
  // A letter that has no two halves keeps the whole box.
  const [left, right] = COMPOUND_CONSONANTS[letter] ?? '';
  if (!left || !right) return [{ letter, box }];
  const [x, y, width, height] = box;
  // Two halves of 48 percent leave a gap of 4 percent: a box at 6 with width 54 is split into 6 to
  // 31.92 and 34.08 to 60.
  const half = 0.48 * width;
  return [
    { letter: left, box: [x, y, half, height] },
    { letter: right, box: [x + width - half, y, half, height] },
  ];
}

/**
 * The cast holds as long as every vowel with two parts gets the mixed shape, the one shape with
 * two boxes.
 */
const vowelUnits = (letter: string, boxes: Box[]): Unit[] =>
  (COMPOUND_VOWELS[letter] ?? [letter]).map((part, i) => ({ letter: part, box: boxes[i] as Box }));

/** The letters of a syllable, each as the basic ones that it is drawn with and their places. */
export function letterUnits({ initial, medial, final }: HangulSyllable): { letter: string; units: Unit[] }[] {
  const places = PLACES[vowelShape(medial)][final ? 'closed' : 'open'];
  return [
    { letter: initial, units: consonantUnits(initial, places.initial) },
    { letter: medial, units: vowelUnits(medial, places.vowel) },
    ...(places.final ? [{ letter: final, units: consonantUnits(final, places.final) }] : []),
  ];
}

/** The points of one path in its square of 100. */
export function pathPoints(path: string): StrokePoint[] {
  const points: StrokePoint[] = [];
  // The pen's position, which H, V and Q need as their start. The circle does not move it, so
  // nothing should follow a circle in the same path.
  let [x, y] = [0, 0];
  const go = (toX: number, toY: number) => {
    points.push([toX, toY]);
    [x, y] = [toX, toY];
  };
  for (const { command, values } of readPath(path)) {
    const [a = 0, b = 0, c = 0, d = 0] = values;
    if (command === 'H') go(a, y);
    else if (command === 'V') go(x, a);
    else if (command === 'Q') {
      const [fromX, fromY] = [x, y];
      // Starts at 1 because the curve's first point is already in the list; at k = 12 the point is
      // exactly the curve's end.
      for (let k = 1; k <= 12; k++) {
        const t = k / 12;
        const s = 1 - t;
        go(s * s * fromX + 2 * s * t * a + t * t * c, s * s * fromY + 2 * s * t * b + t * t * d);
      }
    } else if (command === 'O') {
      for (let k = 0; k <= 48; k++) {
        // Starts at the top and runs counterclockwise on the screen, where y grows downwards: for
        // ㅇ from 50, 14 to 14, 50 after twelve steps.
        const angle = ((-90 - k * 7.5) * Math.PI) / 180;
        points.push([a + c * Math.cos(angle), b + c * Math.sin(angle)]);
      }
    } else go(a, b);
  }
  return points;
}

const inBox = (points: StrokePoint[], [left, top, width, height]: Box): StrokePoint[] =>
  points.map(([x, y]) => [left + (x * width) / 100, top + (y * height) / 100]);

/** How a Korean text is written, stroke by stroke; null when it holds anything but composed syllables. */
export function koreanStrokeScript(text: string): KoreanStrokeScript | null {
  // Spreading splits by code point, so a character outside the basic plane stays whole and is
  // refused as one.
  const syllables = [...text.replace(/\s/g, '')];
  const script: KoreanStrokeScript = { syllables, strokes: [], jamo: [] };
  for (const [syllable, char] of syllables.entries()) {
    const split = splitSyllable(char);
    // One unknown character drops the strokes collected so far, so callers never get part of a
    // text.
    if (!split) return null;
    for (const [index, { letter, units }] of letterUnits(split).entries()) {
      const paths = units.flatMap((unit) =>
        (JAMO_PATHS[unit.letter] ?? []).map((path) => ({ path, box: unit.box })),
      );
      for (const [indexInJamo, { path, box }] of paths.entries()) {
        const points = inBox(pathPoints(path), box);
        script.strokes.push({ syllable, jamo: index, indexInJamo, jamoLetter: letter, points });
      }
      script.jamo.push({ syllable, index, letter, strokeCount: paths.length });
    }
  }
  // A text that is empty or all whitespace passes the loop without a stroke and ends as null too.
  return script.strokes.length > 0 ? script : null;
}

/** The length of a line through the points. */
export const polylineLength = (points: StrokePoint[]): number =>
  points.reduce((sum, [x, y], i) => {
    // The first point is measured from itself and adds 0.
    const [fromX, fromY] = points[i - 1] ?? [x, y];
    return sum + Math.hypot(x - fromX, y - fromY);
  }, 0);
