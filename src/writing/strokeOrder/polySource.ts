import type { StrokePoint } from '../strokes/koreanStrokeScript';
import { STROKE_MS } from './StrokeOrderPlayer';
import type { PolyUnit, StrokeOrderSource } from './strokeOrderSource';

export interface PolyPart {
  unit: number;
  label: string;
  lines: StrokePoint[][];
}

/** The source of a text whose strokes are lines, from its parts in the order of writing. */
export function polySource(labels: string[], parts: PolyPart[], contentFont: boolean): StrokeOrderSource {
  const units = labels.map((): PolyUnit => ({ kind: 'poly', strokes: [] }));
  const source: StrokeOrderSource = { units, parts: [], strokes: [], durations: [], contentFont, labels };
  for (const [id, { unit, label, lines }] of parts.entries()) {
    source.parts.push({ id, unit, label, firstStroke: source.strokes.length });
    for (const [i, points] of lines.entries()) {
      units[unit]?.strokes.push({ index: source.strokes.length, start: points[0], points });
      source.strokes.push({ unit, part: id, number: i + 1 });
      source.durations.push(STROKE_MS);
    }
  }
  return source;
}
