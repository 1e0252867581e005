import { guideStrokePolyline } from '../guides/guideStroke';
import { polylineLength, type StrokePoint } from '../strokes/koreanStrokeScript';
import { letterTransform } from '../thai/letterTransform';
import { strokeTime } from '../thai/strokeTime';
import type { ThaiLayoutComponent, ThaiWritingLayout } from '../thai/thaiWritingLayout';
import type { StrokeOrderSource, ThaiUnit } from './strokeOrderSource';

/** Marks that are drawn with a dotted circle when they stand alone. */
const MARK = /[\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/;
/** A letter with its marks. A vowel whose ring stands over the letter before belongs to that letter. */
const CLUSTERS = /[\s\S][\u0e31\u0e33-\u0e3a\u0e47-\u0e4e]*/g;
const ROOM = 1.24;

interface Cluster {
  label: string;
  components: ThaiLayoutComponent[];
}

function clustersOf({ text, components }: ThaiWritingLayout): Cluster[] {
  return [...text.matchAll(CLUSTERS)]
    .map(({ 0: label, index }) => ({
      label,
      components: components.filter(({ sourceUTF16Index: at }) => at >= index && at < index + label.length),
    }))
    .filter((cluster) => cluster.components.length > 0);
}

/** A square around the unit, in the middle of the line. */
function viewOf(cluster: ThaiLayoutComponent[], line: ThaiLayoutComponent[]): ThaiUnit['view'] {
  const top = Math.min(...line.map(({ box }) => box.y));
  const height = Math.max(1, Math.max(...line.map(({ box }) => box.y + box.h)) - top);
  const left = Math.min(...cluster.map(({ box }) => box.x));
  const right = Math.max(...cluster.map(({ box }) => box.x + box.w));
  const side = Math.max(right - left, height) * ROOM;
  return { x: (left + right - side) / 2, y: top + (height - side) / 2, side };
}

/** The strokes of a Thai text. Marks over letters are written after all letters. */
export function thaiSource(layout: ThaiWritingLayout): StrokeOrderSource | null {
  const clusters = clustersOf(layout);
  const units = clusters.map(
    ({ components }): ThaiUnit => ({
      kind: 'thai',
      view: viewOf(components, layout.components),
      glyphs: [],
      strokes: [],
    }),
  );
  const source: StrokeOrderSource = {
    units,
    parts: [],
    strokes: [],
    durations: [],
    contentFont: true,
    labels: clusters.map(({ label }) => label),
  };
  for (const [id, component] of layout.components.entries()) {
    const unit = clusters.findIndex(({ components }) => components.includes(component));
    const owner = units[unit];
    if (!owner) continue;
    const { view } = owner;
    const { glyph } = component;
    const strokes = component.strokes.map((stroke, i) => {
      const line = guideStrokePolyline(stroke);
      const [x, y] = line[0] as StrokePoint;
      const index = source.strokes.length + i;
      const start: StrokePoint = [((x - view.x) / view.side) * 100, ((y - view.y) / view.side) * 100];
      source.durations.push(strokeTime(polylineLength(line), layout.height));
      return { index, start, ink: glyph.strokes[i] as (typeof glyph.strokes)[number] };
    });
    const label = (MARK.test(component.char) ? '◌' : '') + component.char;
    source.parts.push({ id, unit, label, firstStroke: source.strokes.length });
    source.strokes.push(...strokes.map((_, i) => ({ unit, part: id, number: i + 1 })));
    owner.glyphs.push({ outline: glyph.outline, transform: letterTransform(glyph, component.box), strokes });
    owner.strokes.push(...strokes);
  }
  return source.strokes.length > 0 ? source : null;
}
