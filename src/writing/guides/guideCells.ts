import { type GuideBox, type GuideStroke, placeStrokes } from './guideStroke';

const GAP = 0.04;

/** The place of a character in the frame of a guide. */
export function guideCell(index: number, count: number): GuideBox {
  if (count === 1) return { x: 0, y: 0, w: 1, h: 1 };
  const w = (1 - GAP * (count - 1)) / count;
  return { x: index * (w + GAP), y: 0.08, w, h: 0.84 };
}

/** Longer words are drawn in rows. */
const LONGEST_ROW = 3;

/** Square cells that fill the frame together, centred. */
export function squareCells(count: number): GuideBox[] {
  const columns = count > LONGEST_ROW ? Math.ceil(Math.sqrt(count)) : count;
  const rows = Math.ceil(count / columns);
  const side = (1 - GAP * (columns - 1)) / columns;
  const top = (1 - rows * side - GAP * (rows - 1)) / 2;
  return Array.from({ length: count }, (_, i) => ({
    x: (i % columns) * (side + GAP),
    y: top + Math.floor(i / columns) * (side + GAP),
    w: side,
    h: side,
  }));
}

/** A guide's cells are narrow strips when there are many; here each character gets its own shape back. */
export const inSquareCells = (guide: GuideStroke[], count: number): GuideStroke[] =>
  guide.flatMap((stroke) => {
    const start = stroke.commands[0]?.p[0] ?? 0;
    const index = Math.min(count - 1, Math.floor(start / (guideCell(0, count).w + GAP)));
    const [from, to] = [guideCell(index, count), squareCells(count)[index] as GuideBox];
    const [scaleX, scaleY] = [to.w / from.w, to.h / from.h];
    const box = { x: to.x - from.x * scaleX, y: to.y - from.y * scaleY, w: scaleX, h: scaleY };
    return placeStrokes([stroke], box);
  });
