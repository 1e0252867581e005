import { normalizeLearningLanguage } from '../../core/language';
import { kanjiStrokeCatalog } from '../../platform/kanjiStrokes';
import { guideCell } from './guideCells';
import { type GuideStroke, placeStrokes } from './guideStroke';
import { visibleChars } from './visibleChars';

/** One character fills the frame; several stand side by side. */
const layOut = (glyphs: GuideStroke[][]): GuideStroke[] =>
  glyphs.flatMap((strokes, i) => placeStrokes(strokes, guideCell(i, glyphs.length)));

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
    const { loadThaiWritingGuideFor, thaiWritingGuideForLayout, thaiWritingLayout } = await import(
      '../thai/thaiGuide'
    );
    await (await import('../thai/thaiInk')).loadThaiInk();
    // Letters fill their slots, stretched, until the device has set the first text: the first pad should not wait for that.
    void loadThaiWritingGuideFor('ก');
    return (text) => thaiWritingGuideForLayout(thaiWritingLayout(text));
  },
};
const loaded = new Map<string, Guide>();

export const hasWritingGuides = (language: string): boolean =>
  Object.hasOwn(tables, normalizeLearningLanguage(language));

/** The model strokes of a text as far as they are known at once; empty where there are none. */
export const writingGuideFor = (text: string, language: string): GuideStroke[] =>
  loaded.get(normalizeLearningLanguage(language))?.(text) ?? [];

/** Loads the table of a language, so that the first pad has its strokes at once. */
export async function loadWritingGuides(language: string): Promise<void> {
  const code = normalizeLearningLanguage(language);
  const guide = loaded.get(code) ?? (await tables[code]?.());
  if (guide) loaded.set(code, guide);
}

async function builtInGuide(text: string, language: string): Promise<GuideStroke[]> {
  await loadWritingGuides(language);
  return writingGuideFor(text, language);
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
