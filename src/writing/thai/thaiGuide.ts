import { thaiTextShaping } from '../../platform/thaiShaping';
import { type GuideBox, type GuideStroke, placeStrokes } from '../guides/guideStroke';
import { inWritingOrder, type ThaiComponent, thaiSourceComponents } from './thaiComponents';
import { type ThaiInkGlyph, thaiInkGlyph } from './thaiInk';

export interface ThaiGuideComponent extends ThaiComponent {
  /** In the frame of the text. */
  box: GuideBox;
}

const GAP = 0.025;
const RIDES_ON_A_LETTER = new Set(['upperVowel', 'lowerVowel', 'toneMark', 'upperMark']);

/** Places the letters side by side, with their marks always in the same spots. Used until the text is shaped. */
export function thaiWritingLayout(text: string): ThaiGuideComponent[] {
  let slots = 0;
  let letterSlot: number | undefined;
  const spans = thaiSourceComponents(text.normalize('NFC')).map((component) => {
    if (RIDES_ON_A_LETTER.has(component.kind)) {
      const slot = letterSlot ?? Math.max(0, slots - 1);
      return { component, from: slot, to: slot };
    }
    const slot = slots++;
    if (component.kind === 'letter') letterSlot = slot;
    // The ring of this vowel stands over the letter before it.
    return { component, from: component.char === 'ำ' ? (letterSlot ?? slot) : slot, to: slot };
  });
  const count = Math.max(1, slots);
  const cell = (1 - GAP * (count - 1)) / count;
  return inWritingOrder(
    spans.map(({ component, from, to }) => ({
      ...component,
      box: { x: from * (cell + GAP), y: 0.08, w: (to - from + 1) * cell + (to - from) * GAP, h: 0.84 },
    })),
  );
}

/** The strokes of a letter, stretched into a box. */
export function strokesInBox(glyph: ThaiInkGlyph, box: GuideBox): GuideStroke[] {
  const [left, top, width, height] = glyph.box;
  const strokes = glyph.strokes.map(({ points }) => ({
    commands: points.map(([x, y], i) => ({
      t: i === 0 ? ('m' as const) : ('l' as const),
      p: [(x - left) / width, (y - top) / height],
    })),
  }));
  return placeStrokes(strokes, box);
}

export const thaiWritingGuideForLayout = (components: ThaiGuideComponent[]): GuideStroke[] =>
  components.flatMap(({ char, box }) => {
    const glyph = thaiInkGlyph(char);
    return glyph ? strokesInBox(glyph, box) : [];
  });

const clamp = (value: number) => Math.min(1, Math.max(0, value));

function withinFrame({ x, y, w, h }: GuideBox): GuideBox | null {
  if (![x, y, w, h].every(Number.isFinite)) return null;
  const [left, top, right, bottom] = [clamp(x), clamp(y), clamp(x + w), clamp(y + h)];
  return right > left && bottom > top ? { x: left, y: top, w: right - left, h: bottom - top } : null;
}

/** The guide with each letter in its place in the shaped text, as far as the device can shape it. */
export async function loadThaiWritingGuideFor(text: string): Promise<GuideStroke[]> {
  const shaped =
    (await thaiTextShaping()
      ?.getComponentLayout?.(text.normalize('NFC'))
      .catch(() => [])) ?? [];
  const boxes = new Map(shaped.map((component) => [component.sourceUTF16Index, withinFrame(component)]));
  const layout = thaiWritingLayout(text).map((component) => ({
    ...component,
    box: boxes.get(component.sourceUTF16Index) ?? component.box,
  }));
  return thaiWritingGuideForLayout(layout);
}
