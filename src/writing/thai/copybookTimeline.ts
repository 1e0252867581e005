import { guideStrokePolyline } from '../guides/guideStroke';
import { polylineLength, type StrokePoint } from '../strokes/koreanStrokeScript';
import { strokeTime } from './strokeTime';
import type { ThaiInkStroke } from './thaiInk';
import type { ThaiWritingLayout } from './thaiWritingLayout';

const PEN_DOWN_MS = 72;
const PEN_UP_MS = 96;
const NEXT_STROKE_MS = 48;
const NEXT_LETTER_MS = 132;
const HOLD_MS = 900;

/** A stroke of the model writing, with its times on the writing clock. */
export interface ThaiPadStroke {
  componentIndex: number;
  reveal: ThaiInkStroke;
  /** Within its letter, from 1. */
  number: number;
  points: StrokePoint[];
  start: number;
  drawStart: number;
  drawEnd: number;
  end: number;
}

export function copybookTimeline({ components, height }: ThaiWritingLayout): ThaiPadStroke[] {
  const timeline: ThaiPadStroke[] = [];
  for (const [componentIndex, { glyph, strokes }] of components.entries()) {
    for (const [i, stroke] of strokes.entries()) {
      const reveal = glyph.strokes[i];
      const points = guideStrokePolyline(stroke);
      if (!reveal || points.length < 2) continue;
      const last = timeline.at(-1);
      const gap = last?.componentIndex === componentIndex ? NEXT_STROKE_MS : NEXT_LETTER_MS;
      const start = last ? last.end + gap : 0;
      const drawStart = start + PEN_DOWN_MS;
      const drawEnd = drawStart + strokeTime(polylineLength(points), height);
      const end = drawEnd + PEN_UP_MS;
      timeline.push({ componentIndex, reveal, number: i + 1, points, start, drawStart, drawEnd, end });
    }
  }
  return timeline;
}

/** When the written word has been seen long enough. */
export const copybookEnd = (timeline: ThaiPadStroke[]): number => (timeline.at(-1)?.end ?? 0) + HOLD_MS;

/** What is seen at one moment. */
export interface ThaiPadFrame {
  /** The number of finished strokes. */
  drawn: number;
  active: number | null;
  /** Along the active stroke, from 0 to 1. */
  progress: number;
  /** How firmly the pen touches the paper, from 0 to 1. */
  contact: number;
}

const smooth = (share: number) => share * share * (3 - 2 * share);

export function copybookFrame(timeline: ThaiPadStroke[], time: number): ThaiPadFrame {
  const index = timeline.findIndex(({ end }) => end > time);
  const stroke = timeline[index];
  if (!stroke) return { drawn: timeline.length, active: null, progress: 0, contact: 0 };
  const { start, drawStart, drawEnd } = stroke;
  if (time < start) return { drawn: index, active: null, progress: 0, contact: 0 };
  const active = { drawn: index, active: index };
  if (time < drawStart) return { ...active, progress: 0, contact: smooth((time - start) / PEN_DOWN_MS) };
  if (time < drawEnd) {
    return { ...active, progress: (time - drawStart) / (drawEnd - drawStart), contact: 1 };
  }
  return { ...active, progress: 1, contact: 1 - smooth((time - drawEnd) / PEN_UP_MS) };
}

/** A hand starts slowly and comes to rest gently. */
export const easedProgress = (progress: number): number => 0.12 * progress + 0.88 * smooth(progress);

/** Where the pen is after this share of a line. */
export function pointAlong(points: StrokePoint[], share: number): StrokePoint {
  let left = share * polylineLength(points);
  for (const [i, [x, y]] of points.slice(1).entries()) {
    const [fromX, fromY] = points[i] as StrokePoint;
    const length = Math.hypot(x - fromX, y - fromY);
    if (length > left) return [fromX + ((x - fromX) * left) / length, fromY + ((y - fromY) * left) / length];
    left -= length;
  }
  return points.at(-1) ?? [0, 0];
}
