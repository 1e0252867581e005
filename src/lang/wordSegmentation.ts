const LOCALES: Record<string, string> = { yue: 'zh-HK' };

const segmenters = new Map<string, Intl.Segmenter>();

/** The platform's segmenter for a language; null where it has none. */
export function wordSegmenter(language: string): Intl.Segmenter | null {
  const { Segmenter } = Intl as Partial<typeof Intl>;
  if (!Segmenter) return null;
  const held = segmenters.get(language);
  if (held) return held;
  try {
    const segmenter = new Segmenter(LOCALES[language] ?? language, { granularity: 'word' });
    segmenters.set(language, segmenter);
    return segmenter;
  } catch {
    return null;
  }
}
