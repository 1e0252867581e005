import { type ThaiShapedText, thaiTextShaping } from '../../platform/thaiShaping';
import type { GuideBox, GuideStroke } from '../guides/guideStroke';
import { inWritingOrder, type ThaiComponent, thaiSourceComponents } from './thaiComponents';
import { strokesInBox } from './thaiGuide';
import { loadThaiInk, type ThaiInkGlyph, thaiInkGlyph } from './thaiInk';

export interface ThaiLayoutComponent extends ThaiComponent {
  glyph: ThaiInkGlyph;
  box: GuideBox;
  strokes: GuideStroke[];
}

/** A Thai text as it is set, with the strokes of its letters in place. All lengths are in the host's units. */
export interface ThaiWritingLayout {
  text: string;
  width: number;
  height: number;
  /** The size at which it is set. */
  fontSize: number;
  /** In the order of writing. */
  components: ThaiLayoutComponent[];
}

export function buildThaiWritingLayout(text: string, shaped: ThaiShapedText): ThaiWritingLayout | null {
  const { width, height, fontSize } = shaped;
  if (!(width > 0 && height > 0)) return null;
  const boxes = new Map(shaped.components.map((component) => [component.sourceUTF16Index, component]));
  const components = thaiSourceComponents(text).flatMap((component) => {
    const { x, y, w, h } = boxes.get(component.sourceUTF16Index) ?? { x: 0, y: 0, w: 0, h: 0 };
    const glyph = thaiInkGlyph(component.char);
    if (!(w > 0 && h > 0 && glyph)) return [];
    const box = { x, y, w, h };
    return { ...component, glyph, box, strokes: strokesInBox(glyph, box) };
  });
  return { text, width, height, fontSize, components: inWritingOrder(components) };
}

const MOST_KEPT = 24;
const kept = new Map<string, ThaiWritingLayout | null>();

/** What is known of a text without waiting: undefined when it was not asked for lately. */
export const peekThaiWritingLayout = (text: string): ThaiWritingLayout | null | undefined =>
  kept.get(text.normalize('NFC'));

/** The text as this device sets it; null when it cannot. */
export async function loadThaiWritingLayout(text: string): Promise<ThaiWritingLayout | null> {
  const key = text.normalize('NFC');
  const known = kept.get(key);
  if (known !== undefined) return known;
  const shaping = thaiTextShaping();
  if (!shaping?.getWritingLayout || thaiSourceComponents(key).length === 0) return null;
  // Failures are not kept, because the connection may work the next time.
  const [shaped] = await Promise.all([shaping.getWritingLayout(key), loadThaiInk()]).catch(() => []);
  if (!shaped) return null;
  const layout = buildThaiWritingLayout(key, shaped);
  kept.set(key, layout);
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value as string);
  return layout;
}
