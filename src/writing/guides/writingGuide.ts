import { normalizeLearningLanguage } from '../../core/language';
import { kanjiStrokeCatalog } from '../../platform/kanjiStrokes';
import { type GuideBox, type GuideStroke, placeStrokes } from './guideStroke';
import { visibleChars } from './visibleChars';

const GAP = 0.04;

/** One character fills the frame; several stand side by side. */
function layOut(glyphs: GuideStroke[][]): GuideStroke[] {
  if (glyphs.length === 1) return glyphs[0] ?? [];
  const w = (1 - GAP * (glyphs.length - 1)) / glyphs.length;
  const cell = (i: number): GuideBox => ({ x: i * (w + GAP), y: 0.08, w, h: 0.84 });
  return glyphs.flatMap((strokes, i) => placeStrokes(strokes, cell(i)));
}

type Guide = (text: string) => GuideStroke[];
const ofEach =
  (strokesOf: (char: string) => GuideStroke[]): Guide =>
  (text) =>
    layOut(visibleChars(text).map(strokesOf));

/** The built-in tables: nobody loads that of another language. */
const tables: Record<string, () => Promise<Guide>> = {
  async kr() {
    const { koreanWritingGuideGroups } = await import('./koreanGuide');
    return (text) => koreanWritingGuideGroups(text).flatMap(({ strokes }) => strokes);
  },
  en: async () => ofEach((await import('./englishGuide')).englishGuideStrokes),
  ja: async () => ofEach((await import('./japaneseGuide')).japaneseGlyphStrokes),
  async th() {
    const { thaiWritingGuideForLayout, thaiWritingLayout } = await import('../thai/thaiGuide');
    await (await import('../thai/thaiInk')).loadThaiInk();
    return (text) => thaiWritingGuideForLayout(thaiWritingLayout(text));
  },
};
const loaded = new Map<string, Guide>();

export const hasWritingGuides = (language: string): boolean =>
  Object.hasOwn(tables, normalizeLearningLanguage(language));

/** The model strokes of a text as far as they are known at once; empty where there are none. */
export const writingGuideFor = (text: string, language: string): GuideStroke[] =>
  loaded.get(normalizeLearningLanguage(language))?.(text) ?? [];

async function builtInGuide(text: string, language: string): Promise<GuideStroke[]> {
  const code = normalizeLearningLanguage(language);
  const guide = loaded.get(code) ?? (await tables[code]?.());
  if (guide) loaded.set(code, guide);
  return guide?.(text) ?? [];
}

/** The best guide that this device can give. */
export async function loadWritingGuideFor(text: string, language: string): Promise<GuideStroke[]> {
  const code = normalizeLearningLanguage(language);
  if (code === 'th') {
    await builtInGuide(text, language);
    return (await import('../thai/thaiGuide')).loadThaiWritingGuideFor(text);
  }
  const catalogue = code === 'ja' ? kanjiStrokeCatalog() : null;
  if (!catalogue) return builtInGuide(text, language);
  const strokesOf = async (char: string) => {
    const own = await builtInGuide(char, language);
    if (own.length > 0) return own;
    return catalogue.getStrokes(char).catch(() => []);
  };
  return layOut(await Promise.all(visibleChars(text).map(strokesOf)));
}
