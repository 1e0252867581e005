import type { InkStroke } from '../../src/core/records/ink';
import { type Guess, highest, likeliest, type Reader } from './guess';
import { ask, type Network, readNetwork } from './network';
import { extentOf, shapeOf } from './shape';
import { spellingOf } from './spelling';
import { THAI_BASES, THAI_TONES, THAI_VOWELS } from './thaiSigns';

type Answers = [bases: Float32Array, vowels: Float32Array, tones: Float32Array];

const answersTo = (network: Network, ink: InkStroke[]) => ask(network, shapeOf(ink)) as Answers;

function combine([bases, vowels, tones]: Answers, hasLetter = false): Guess[] {
  const guesses: Guess[] = [];
  for (const base of highest(bases, 4)) {
    if (base === 0 && hasLetter) continue;
    for (const vowel of highest(vowels, 3)) {
      for (const tone of highest(tones, 3)) {
        const text = [THAI_BASES[base - 1], THAI_VOWELS[vowel - 1], THAI_TONES[tone - 1]].join('');
        if (!text) continue;
        const score = (bases[base] as number) + (vowels[vowel] as number) + (tones[tone] as number);
        // A learner who paused after the letter writes its marks alone.
        guesses.push(base > 0 ? { text, score } : { text, score, alone: true });
      }
    }
  }
  return guesses;
}

/** Strokes that come nearer than this, in heights of the ink, belong to one sign. */
const TOUCH = 0.05;

/** Places all along a line; a stroke has no more points that matter. */
const MOST_POINTS = 150;
const someOf = (length: number): number[] =>
  Array.from({ length: Math.min(length, MOST_POINTS) }, (_, i) =>
    length <= MOST_POINTS ? i : Math.round((i * (length - 1)) / (MOST_POINTS - 1)),
  );

function touches([xs, ys]: InkStroke, [otherXs, otherYs]: InkStroke, distance: number): boolean {
  const [one, other] = [extentOf([[xs, ys]]), extentOf([[otherXs, otherYs]])];
  const gapX = Math.max(one.left - other.right, other.left - one.right);
  const gapY = Math.max(one.top - other.bottom, other.top - one.bottom);
  if (Math.max(gapX, gapY) >= distance) return false;
  const own = someOf(xs.length);
  const others = someOf(otherXs.length);
  const at = (line: number[], i: number) => line[i] as number;
  return own.some((i) =>
    others.some((k) => Math.hypot(at(xs, i) - at(otherXs, k), at(ys, i) - at(otherYs, k)) < distance),
  );
}

/** The strokes in groups that hang together. */
function signsOf(ink: InkStroke[], distance: number): InkStroke[][] {
  return ink.reduce<InkStroke[][]>((signs, stroke) => {
    const isNear = (sign: InkStroke[]) => sign.some((other) => touches(stroke, other, distance));
    return [...signs.filter((sign) => !isNear(sign)), [...signs.filter(isNear).flat(), stroke]];
  }, []);
}

interface Parts {
  letter: InkStroke[];
  over: InkStroke[];
  under: InkStroke[];
}

/** The letter apart from what stands clear over and under it; null when nothing does. */
function takeApart(ink: InkStroke[]): Parts | null {
  const { top, bottom } = extentOf(ink);
  const signs = signsOf(ink, TOUCH * (bottom - top)).map((strokes) => ({ strokes, ...extentOf(strokes) }));
  const tallest = signs.reduce((a, b) => (b.bottom - b.top > a.bottom - a.top ? b : a));
  const reach = 0.2 * (tallest.bottom - tallest.top);
  const parts: Parts = { letter: [], over: [], under: [] };
  for (const sign of signs) {
    const place =
      sign.bottom < tallest.top + reach ? 'over' : sign.top > tallest.bottom - reach ? 'under' : 'letter';
    parts[place].push(...sign.strokes);
  }
  return parts.over.length + parts.under.length > 0 ? parts : null;
}

/** A letter has one vowel mark at most: over it or under it. */
function likelierVowel(
  network: Network,
  over: InkStroke[],
  under: InkStroke[],
): [Float32Array, Float32Array] | null {
  const [, upper, tones] = over.length > 0 ? answersTo(network, over) : [];
  const [, lower, none] = under.length > 0 ? answersTo(network, under) : [];
  const vowels = lower ?? upper;
  const marks = tones ?? none;
  return vowels && marks ? [vowels, marks] : null;
}

/** Some letters have loose parts of their own, so what was taken apart may have been one all the same. */
const ONE_AFTER_ALL = -2.5;
const IN_TWO_PARTS = /^[\u0e30\u0e10\u0e0d]$/;

const spelling = spellingOf('th');

/** Who practises a single letter means it, however few words begin with it. */
function andByThemselves(guesses: Guess[]): Guess[] {
  return [
    ...guesses,
    ...guesses.map(({ text, score }) => ({ text, score: score - spelling('', text), alone: true })),
  ];
}

/** Reads a letter together with its marks, which are too small to be told apart beside it. */
export function thaiReader(): Reader {
  const network = readNetwork('thai');
  const read = (ink: InkStroke[]): Guess[] => {
    const whole = combine(answersTo(network, ink));
    const parts = takeApart(ink);
    const marks = parts && likelierVowel(network, parts.over, parts.under);
    if (!parts || !marks) return likeliest(whole, 8);
    const [bases] = answersTo(network, parts.letter);
    const apart = combine([bases, ...marks], true);
    return likeliest(
      [
        ...apart,
        ...whole.map((guess) =>
          guess.alone || IN_TWO_PARTS.test(guess.text)
            ? guess
            : { ...guess, score: guess.score + ONE_AFTER_ALL },
        ),
      ],
      8,
    );
  };
  return (ink) => andByThemselves(read(ink));
}

/**
 * What looks like two signs and is spelled as one. No vowel mark but the ring stands before an aa, so any that was read
 * there is the ring.
 */
export const joinSigns = (text: string): string[] => [
  text
    .replaceAll('\u0e40\u0e40', '\u0e41')
    .replace(/[\u0e31\u0e34-\u0e37\u0e4d]([\u0e48-\u0e4b]?)\u0e32|\u0e32\u0e4d/g, '$1\u0e33'),
];
