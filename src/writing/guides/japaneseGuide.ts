import kana from '../../data/strokes/kana.json';
import { penStroke } from '../../platform/strokeNumbers';
import type { GuideStroke } from './guideStroke';

const JAPANESE_STARTER_STROKES: Record<string, number[][]> = kana;
const known = new Map<string, GuideStroke[]>();

/** A kana in a unit cell, in writing order. */
export function japaneseGlyphStrokes(char: string): GuideStroke[] {
  let guide = known.get(char);
  if (!guide) {
    guide = Object.hasOwn(JAPANESE_STARTER_STROKES, char)
      ? (JAPANESE_STARTER_STROKES[char] ?? []).map(penStroke)
      : [];
    known.set(char, guide);
  }
  return guide;
}
