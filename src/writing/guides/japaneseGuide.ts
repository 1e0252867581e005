import kana from '../../data/strokes/kana.json';
import type { GuideCommand, GuideStroke } from './guideStroke';

const strokes: Record<string, number[][]> = kana;
const known = new Map<string, GuideStroke[]>();

/** A start, then curves of three points each, in thousandths of the cell. */
function guideOf(numbers: number[]): GuideStroke {
  const points = numbers.map((value) => value / 1000);
  const commands: GuideCommand[] = [{ t: 'm', p: points.slice(0, 2) }];
  for (let i = 2; i < points.length; i += 6) commands.push({ t: 'c', p: points.slice(i, i + 6) });
  return { commands };
}

/** A kana in a unit cell, in writing order. */
export function japaneseGlyphStrokes(char: string): GuideStroke[] {
  let guide = known.get(char);
  if (!guide) {
    guide = Object.hasOwn(strokes, char) ? (strokes[char] ?? []).map(guideOf) : [];
    known.set(char, guide);
  }
  return guide;
}
