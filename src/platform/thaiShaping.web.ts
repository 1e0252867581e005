import type { ThaiComponentBox, ThaiShapedText, ThaiTextShaping } from './thaiShaping';

type Ink = [left: number, top: number, width: number, height: number];

/**
 * How a character is set, in thousandths of the font size. The ink is measured from the character's origin on the base
 * line.
 */
interface Place {
  advance: number;
  box?: Ink;
  /** Its form beside a tall letter. */
  narrow?: Ink;
  /** Its form over or under another mark, or the tail of a letter. */
  small?: Ink;
}

const FONT_SIZE = 1000;
/** Room for two marks above the letters and one below, so that all words share one base line. */
const ABOVE = 1110;
const BELOW = 330;
const LETTER_HEIGHT = 566;
const SHARE_OF_SQUARE = 0.7;

let places: Promise<Record<string, Place>> | undefined;

async function fetchPlaces(): Promise<Record<string, Place>> {
  const reply = await fetch('/strokes/thaiPlaces.json');
  if (!reply.ok) throw new Error(`No places for Thai letters: ${reply.status}`);
  return reply.json();
}

/** Fetched once; a failure is forgotten. */
function loadPlaces(): Promise<Record<string, Place>> {
  places ??= fetchPlaces().catch((error) => {
    places = undefined;
    throw error;
  });
  return places;
}

const isUpperVowel = (char = '') => /[\u0e31\u0e34-\u0e37\u0e4d]/.test(char);
const isLowerVowel = (char: string) => /[\u0e38-\u0e3a]/.test(char);
const isTopMark = (char: string) => /[\u0e47-\u0e4c\u0e4e]/.test(char);

function inkOf(place: Place, char: string, before: string, after = ''): Ink | undefined {
  const letter = before.match(/[ก-ฮ](?=[^ก-ฮ]*$)/)?.[0] ?? '';
  const isOverMark = isTopMark(char) && (isUpperVowel(before.at(-1)) || after === 'ำ');
  const isUnderTail = isLowerVowel(char) && /[ญฎฏฐ]/.test(letter);
  if (isOverMark || isUnderTail) return place.small ?? place.box;
  return (/[ปฝฟฬ]/.test(letter) && place.narrow) || place.box;
}

/** Sets a text on one line. */
function shape(text: string, table: Record<string, Place>): ThaiShapedText {
  let pen = 0;
  const inks = [...text].flatMap((char, i, chars) => {
    const place = table[char];
    if (!place) throw new Error(`No place for ${char}`);
    const ink = inkOf(place, char, chars.slice(0, i).join(''), chars[i + 1]);
    const from = pen;
    pen += place.advance;
    return ink ? { sourceUTF16Index: i, x: from + ink[0], y: ink[1], w: ink[2], h: ink[3] } : [];
  });
  // Part of a word may begin with a mark, which reaches back over a letter that is not there.
  const left = Math.min(0, ...inks.map(({ x }) => x));
  const right = Math.max(pen, ...inks.map(({ x, w }) => x + w));
  const bottom = Math.max(BELOW, ...inks.map(({ y, h }) => y + h));
  return {
    width: right - left,
    height: ABOVE + bottom,
    fontSize: FONT_SIZE,
    components: inks.map((ink) => ({ ...ink, x: ink.x - left, y: ink.y + ABOVE })),
  };
}

/** Guides are drawn in a square: the text keeps its shape and stands in the middle, and a single mark stays small. */
function inSquare(inks: ThaiComponentBox[]): ThaiComponentBox[] {
  const extent = (from: 'x' | 'y', size: 'w' | 'h') => {
    const start = Math.min(...inks.map((ink) => ink[from]));
    const end = Math.max(...inks.map((ink) => ink[from] + ink[size]));
    return { length: end - start, middle: (start + end) / 2 };
  };
  const [across, down] = [extent('x', 'w'), extent('y', 'h')];
  const side = Math.max(LETTER_HEIGHT, across.length, down.length) / SHARE_OF_SQUARE;
  return inks.map(({ sourceUTF16Index, x, y, w, h }) => ({
    sourceUTF16Index,
    x: 0.5 + (x - across.middle) / side,
    y: 0.5 + (y - down.middle) / side,
    w: w / side,
    h: h / side,
  }));
}

const shaping: ThaiTextShaping = {
  getWritingLayout: async (text) => shape(text, await loadPlaces()),
  getComponentLayout: async (text) => inSquare(shape(text, await loadPlaces()).components),
};

/** Our own data, because the browser does not tell where its letters stand. */
export const thaiTextShaping = (): ThaiTextShaping | null => shaping;
