import type { GuideBox } from '../guides/guideStroke';
import type { StrokePoint } from '../strokes/koreanStrokeScript';
import type { ThaiWritingLayout } from './thaiWritingLayout';

/** Brings a word from its own units onto a pad. */
export interface CopybookFit {
  box(box: GuideBox): GuideBox;
  points(points: StrokePoint[]): StrokePoint[];
  /** The line on which the letters stand; missing when only marks are left of the word. */
  baseLine?: number;
}

const STANDING = new Set(['letter', 'leadingVowel', 'trailingVowel', 'digit']);

/** In the middle of the pad, at the wanted size unless that is too large. */
export function copybookFit(layout: ThaiWritingLayout, pad: Size, fontSize: number): CopybookFit | null {
  const scale = Math.min(fontSize / layout.fontSize, pad.width / layout.width, pad.height / layout.height);
  if (!(scale > 0)) return null;
  const left = (pad.width - layout.width * scale) / 2;
  const top = (pad.height - layout.height * scale) / 2;
  // The highest lower edge is the line: some letters reach below it, but never all of them.
  const feet = layout.components.flatMap(({ kind, box }) => (STANDING.has(kind) ? box.y + box.h : []));
  return {
    baseLine: feet.length > 0 ? Math.min(...feet) * scale + top : undefined,
    box: ({ x, y, w, h }) => ({ x: x * scale + left, y: y * scale + top, w: w * scale, h: h * scale }),
    points: (points) => points.map(([x, y]) => [x * scale + left, y * scale + top]),
  };
}

interface Size {
  width: number;
  height: number;
}
