import { normalizeLearningLanguage } from '../../core/language';
import { type GuideBox, type GuideStroke, placeStrokes } from './guideStroke';

const GAP = 0.04;

/** The place of a character in the frame of a guide. */
export function guideCell(index: number, count: number): GuideBox {
  if (count === 1) return { x: 0, y: 0, w: 1, h: 1 };
  const w = (1 - GAP * (count - 1)) / count;
  return { x: index * (w + GAP), y: 0.08, w, h: 0.84 };
}

/** Longer words are drawn in rows. */
export const LONGEST_ROW = 3;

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

/** Korean syllables are laid out in squares from the start. */
export function koreanCell(index: number, count: number): GuideBox {
  const { x, w } = guideCell(index, count);
  return { x, y: (1 - w) / 2, w, h: w };
}

type CellOf = (index: number, count: number) => GuideBox;

/** How the guides of a language lay characters out. */
export const cellOfLanguage = (language: string): CellOf =>
  normalizeLearningLanguage(language) === 'kr' ? koreanCell : guideCell;

/** The character that a stroke of a guide belongs to. */
function characterOf({ commands }: GuideStroke, count: number): number {
  const start = commands[0]?.p[0] ?? 0;
  return Math.min(count - 1, Math.floor(start / (guideCell(0, count).w + GAP)));
}

/** Whether the guide knows how each of its characters is written. */
export const isWholeGuide = (guide: GuideStroke[], count: number): boolean =>
  new Set(guide.map((stroke) => characterOf(stroke, count))).size === count;

/** A guide's cells are narrow strips when there are many; here each character gets its own shape back. */
export const inSquareCells = (guide: GuideStroke[], count: number, cellOf: CellOf): GuideStroke[] =>
  guide.flatMap((stroke) => {
    const index = characterOf(stroke, count);
    const [from, to] = [cellOf(index, count), squareCells(count)[index] as GuideBox];
    const [scaleX, scaleY] = [to.w / from.w, to.h / from.h];
    const box = { x: to.x - from.x * scaleX, y: to.y - from.y * scaleY, w: scaleX, h: scaleY };
    return placeStrokes([stroke], box);
  });
