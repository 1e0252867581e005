import { normalizeLearningLanguage } from '../../core/language';
import { guideStrokePolyline } from '../guides/guideStroke';
import { visibleChars } from '../guides/visibleChars';
import { loadWritingGuideFor } from '../guides/writingGuide';
import { koreanStrokeScript } from '../strokes/koreanStrokeScript';
import { loadThaiWritingLayout } from '../thai/thaiWritingLayout';
import { polySource } from './polySource';
import type { StrokeOrderSource } from './strokeOrderSource';
import { thaiSource } from './thaiSource';

function koreanSource(text: string): StrokeOrderSource | null {
  const script = koreanStrokeScript(text);
  if (!script) return null;
  const parts = script.jamo.map(({ syllable, index, letter }) => ({
    unit: syllable,
    label: letter,
    lines: script.strokes
      .filter((stroke) => stroke.syllable === syllable && stroke.jamo === index)
      .map(({ points }) => points),
  }));
  return polySource(script.syllables, parts, false);
}

/** A text is demonstrated whole or not at all. */
async function guideSource(text: string, language: string): Promise<StrokeOrderSource | null> {
  const chars = visibleChars(text);
  const guides = await Promise.all(chars.map((char) => loadWritingGuideFor(char, language)));
  if (guides.length === 0 || guides.some((guide) => guide.length === 0)) return null;
  const parts = guides.map((guide, unit) => ({
    unit,
    label: chars[unit] ?? '',
    lines: guide.map((stroke) => guideStrokePolyline(stroke, 100, 100)),
  }));
  return polySource(chars, parts, true);
}

/** How a text is written; null when nobody knows. */
export async function loadStrokeOrderSource(
  text: string,
  language: string,
): Promise<StrokeOrderSource | null> {
  const code = normalizeLearningLanguage(language);
  if (code === 'kr') return koreanSource(text);
  if (code === 'ja' || code === 'en') return guideSource(text, code);
  if (code === 'th') {
    const layout = await loadThaiWritingLayout(text);
    return layout && thaiSource(layout);
  }
  return null;
}
