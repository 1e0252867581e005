import { normalizeLearningLanguage } from '../../core/language';
import { kanjiStrokeCatalog } from '../../platform/kanjiStrokes';
import { englishGuideStrokes } from './englishGuide';
import { type GuideBox, type GuideStroke, placeStrokes } from './guideStroke';
import { japaneseGlyphStrokes } from './japaneseGuide';
import { koreanWritingGuideGroups } from './koreanGuide';
import { visibleChars } from './visibleChars';

const GAP = 0.04;

/** One character fills the frame; several stand side by side. */
function layOut(glyphs: GuideStroke[][]): GuideStroke[] {
  if (glyphs.length === 1) return glyphs[0] ?? [];
  const w = (1 - GAP * (glyphs.length - 1)) / glyphs.length;
  const cell = (i: number): GuideBox => ({ x: i * (w + GAP), y: 0.08, w, h: 0.84 });
  return glyphs.flatMap((strokes, i) => placeStrokes(strokes, cell(i)));
}

/** The model strokes of a text from the built-in tables, at once; empty where there are none. */
export function writingGuideFor(text: string, language: string): GuideStroke[] {
  const chars = visibleChars(text);
  switch (normalizeLearningLanguage(language)) {
    case 'kr':
      return koreanWritingGuideGroups(text).flatMap(({ strokes }) => strokes);
    case 'en':
      return layOut(chars.map(englishGuideStrokes));
    case 'ja':
      return layOut(chars.map(japaneseGlyphStrokes));
    default:
      return [];
  }
}

/** The best guide that this device can give. Never rejects. */
export async function loadWritingGuideFor(text: string, language: string): Promise<GuideStroke[]> {
  const catalogue = normalizeLearningLanguage(language) === 'ja' ? kanjiStrokeCatalog() : null;
  if (!catalogue) return writingGuideFor(text, language);
  const strokesOf = async (char: string) => {
    const own = japaneseGlyphStrokes(char);
    if (own.length > 0) return own;
    return catalogue.getStrokes(char).catch(() => []) as Promise<GuideStroke[]>;
  };
  return layOut(await Promise.all(visibleChars(text).map(strokesOf)));
}
