import type { FingerKeyframe } from '../fingerTrack';
import { handwritingWindows, handwritingWord } from './handwriting';
import { koreanSample } from './koreanSample';
import { type HandwritingLayout, pointAt } from './stroke';
import type { Point } from './strokePoints';

/** The positions of the loop between which the word is written, and the place of its box on the little phone. */
export const LEARN = { start: 4, end: 48, box: [20, 118] as Point };
export const RECALL = { start: 8, end: 36, box: [24, 144] as Point };

export type StrokeWindows = ReturnType<typeof handwritingWindows>;

/** When each stroke of the Korean sample is drawn; other words take the time from the first to the last of them. */
export const LEARN_STROKE_WINDOWS = handwritingWindows(koreanSample(), LEARN.start, LEARN.end);
export const RECALL_STROKE_WINDOWS = handwritingWindows(koreanSample(), RECALL.start, RECALL.end);

const HALF_A_FINGER = 18;
const PRESSED = 0.85;

/** A stop about every 12 units of the path, so that the finger stays on the pen. */
export function handwritingFingerStops(
  layout: HandwritingLayout,
  { start, end, box }: typeof LEARN,
): FingerKeyframe[] {
  return handwritingWindows(layout, start, end).flatMap(([from, to], at) => {
    const { points = [], len = 0 } = layout.strokes[at] ?? {};
    const count = Math.min(Math.max(Math.ceil(len / 12), 2), 14);
    return Array.from({ length: count + 1 }, (_, stop): FingerKeyframe => {
      const share = stop / count;
      const [x, y] = pointAt(points, share);
      const place = [x + box[0] - HALF_A_FINGER, y + box[1] - HALF_A_FINGER] as const;
      return [from + (to - from) * share, ...place, PRESSED, 1];
    });
  });
}

/** Where a word has no strokes of its own, the finger moves as for the Korean one. */
const strokesOf = (word: string): HandwritingLayout => handwritingWord(word) ?? koreanSample();

/** The finger waits invisibly where the writing begins. */
const before = ([, x, y]: FingerKeyframe): FingerKeyframe => [0, x, y, 1, 0];
const NOWHERE: FingerKeyframe = [0, 0, 0, 1, 0];

/** Traces the word, then taps the button of the next one. */
export function learnFingerTrack(word: string): FingerKeyframe[] {
  const writing = handwritingFingerStops(strokesOf(word), LEARN);
  const [, x, y] = writing.at(-1) ?? NOWHERE;
  return [
    before(writing[0] ?? NOWHERE),
    ...writing,
    [50, x, y, 1, 0],
    [62, 175, 540, 1, 0],
    [66, 175, 540, 1, 1],
    [70, 175, 540, 0.8, 1],
    [74, 175, 540, 1, 1],
    [80, 175, 540, 1, 0],
  ];
}

/** Writes the word from memory, taps to reveal it, then taps the third rating. */
export function recallFingerTrack(word: string): FingerKeyframe[] {
  const writing = handwritingFingerStops(strokesOf(word), RECALL);
  return [
    before(writing[0] ?? NOWHERE),
    ...writing,
    [39, 70, -4, 1, 1],
    [42, 70, -4, 0.8, 1],
    [44, 70, -4, 1, 1],
    [48, 70, -4, 1, 0],
    [66, 296, 560, 1, 0],
    [70, 296, 560, 1, 1],
    [74, 296, 560, 0.8, 1],
    [77, 296, 560, 1, 1],
    [82, 296, 560, 1, 0],
  ];
}
