import type { VowelShape } from '../../lang/korean/hangulLetters';
import { JAMO_PATHS } from '../strokes/jamoPaths';
import type { GuideBox, GuideStroke } from './guideStroke';
import { guideOfPath } from './pathGuide';

const BASIC_JAMO = [...'ㄱㄴㄷㄹㅁㅂㅅㅇㅈㅊㅋㅌㅍㅎㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣ'];

/** The strokes of the 24 basic letters, each in a unit box. */
export const KOREAN_JAMO_STROKES: Record<string, GuideStroke[]> = Object.fromEntries(
  BASIC_JAMO.map((letter) => [letter, (JAMO_PATHS[letter] ?? []).map((path) => guideOfPath(path))]),
);

const line = (...[x0, y0, x1, y1]: [number, number, number, number]): GuideStroke => ({
  commands: [
    { t: 'm', p: [x0, y0] },
    { t: 'l', p: [x1, y1] },
  ],
});

/** Before ㅏ the short stroke of ㅗ moves to the right. */
const O_BEFORE_A = [line(0.8, 0.08, 0.8, 0.6), line(0.04, 0.86, 0.96, 0.86)];

export const GUIDE_PIECE_OVERRIDES: Record<string, GuideStroke[]> = {
  'ㅘ.ㅗ': O_BEFORE_A,
  'ㅙ.ㅗ': O_BEFORE_A,
};

export interface VowelPart {
  glyph: string;
  /** The name of its strokes, where they differ from the glyph's own. */
  key?: string;
  box: GuideBox;
}

const box = (x: number, y: number, w: number, h: number): GuideBox => ({ x, y, w, h });
const part = (glyph: string, place: GuideBox, key?: string): VowelPart => ({ glyph, box: place, key });
const withI = (glyph: string): VowelPart[] => [
  part(glyph, box(0, 0, 0.68, 1)),
  part('ㅣ', box(0.72, 0, 0.28, 1)),
];

/** The parts of the vowels that are written as several, in writing order. */
export const VOWEL_PARTS: Record<string, VowelPart[]> = {
  ㅐ: withI('ㅏ'),
  ㅒ: withI('ㅑ'),
  ㅔ: withI('ㅓ'),
  ㅖ: withI('ㅕ'),
  ㅘ: [part('ㅗ', box(0.02, 0.1, 0.6, 0.72), 'ㅘ.ㅗ'), part('ㅏ', box(0.64, 0, 0.36, 1))],
  ㅙ: [
    part('ㅗ', box(0.02, 0.1, 0.54, 0.72), 'ㅙ.ㅗ'),
    part('ㅏ', box(0.56, 0, 0.3, 1)),
    part('ㅣ', box(0.8, 0, 0.2, 1)),
  ],
  ㅚ: [part('ㅗ', box(0.02, 0.1, 0.62, 0.72)), part('ㅣ', box(0.64, 0, 0.36, 1))],
  ㅝ: [part('ㅜ', box(0.02, 0.4, 0.55, 0.4)), part('ㅓ', box(0.57, 0, 0.3, 1))],
  ㅞ: [
    part('ㅜ', box(0.02, 0.4, 0.55, 0.4)),
    part('ㅓ', box(0.56, 0, 0.28, 1)),
    part('ㅣ', box(0.78, 0, 0.22, 1)),
  ],
  ㅟ: [part('ㅜ', box(0.02, 0.4, 0.72, 0.55)), part('ㅣ', box(0.78, 0, 0.22, 1))],
  ㅢ: [part('ㅡ', box(0.02, 0.48, 0.6, 0.3)), part('ㅣ', box(0.66, 0, 0.34, 1))],
};

interface SyllableBoxes {
  initial: GuideBox;
  medial: GuideBox;
  final?: GuideBox;
  /** Where the strokes go, when they fill less than the boxes. */
  ink?: { initial: GuideBox; medial: GuideBox };
}

export const within = (frame: GuideBox, { x, y, w, h }: GuideBox): GuideBox =>
  box(frame.x + x * frame.w, frame.y + y * frame.h, w * frame.w, h * frame.h);

const WHOLE = box(0, 0, 1, 1);
const INNER = box(0.075, 0.075, 0.85, 0.85);
/** Above a final. */
const BAND = within(INNER, box(0, 0, 1, 0.64));

export const SYLLABLE_BOXES: Record<VowelShape, { open: SyllableBoxes; closed: SyllableBoxes }> = {
  vertical: {
    open: {
      initial: within(INNER, box(0.03, 0.07, 0.42, 0.86)),
      medial: within(INNER, box(0.53, 0.03, 0.42, 0.94)),
    },
    closed: {
      initial: within(INNER, box(0.03, 0.05, 0.42, 0.88)),
      medial: within(INNER, box(0.53, 0.02, 0.42, 0.94)),
      final: within(INNER, box(0.09, 0.6, 0.82, 0.38)),
      // The boxes are the full columns of the letters. Strokes of that length would run through the final.
      ink: {
        initial: within(BAND, box(0.03, 0.05, 0.42, 0.88)),
        medial: within(BAND, box(0.53, 0.02, 0.42, 0.94)),
      },
    },
  },
  horizontal: {
    open: {
      initial: within(INNER, box(0.08, 0.02, 0.84, 0.46)),
      medial: within(INNER, box(0.02, 0.52, 0.96, 0.46)),
    },
    closed: {
      initial: within(BAND, box(0.08, 0.03, 0.84, 0.62)),
      medial: within(BAND, box(0.02, 0.55, 0.96, 0.45)),
      final: within(INNER, box(0.1, 0.68, 0.8, 0.32)),
    },
  },
  mixed: {
    open: { initial: within(INNER, box(0.03, 0.05, 0.44, 0.74)), medial: within(INNER, WHOLE) },
    closed: {
      initial: within(BAND, box(0.03, 0.04, 0.44, 0.5)),
      medial: within(BAND, WHOLE),
      final: within(INNER, box(0.09, 0.66, 0.82, 0.34)),
    },
  },
};
