import { thaiTextShaping } from '../platform/thaiShaping';
import { segmentJapaneseFallback } from './japanese/japaneseWords';
import { analysedLanguage, JAPANESE, THAI } from './scripts';
import { loadThaiLexicon, segmentThaiFallback } from './thai/thaiWords';
import { NO_TERMS } from './wordIndex';

// Japanese and Thai are written without spaces. The platform's segmenter cuts them where there is one.

const LOCALES: Record<string, string> = {
  jp: 'ja',
  kr: 'ko',
  yue: 'zh-HK',
  cantonese: 'zh-HK',
  'zh-yue': 'zh-HK',
};

function localeFor(language: string): string {
  const code = language.toLowerCase();
  return LOCALES[code] ?? code;
}

const segmenters = new Map<string, Intl.Segmenter>();

/** The platform's segmenter for a language; null where it has none. */
export function wordSegmenter(language: string): Intl.Segmenter | null {
  const { Segmenter } = Intl as Partial<typeof Intl>;
  if (!Segmenter) return null;
  const held = segmenters.get(language);
  if (held) return held;
  try {
    const segmenter = new Segmenter(localeFor(language), { granularity: 'word' });
    segmenters.set(language, segmenter);
    return segmenter;
  } catch {
    return null;
  }
}

export const hasIntlWordSegmenter = (language: string): boolean => wordSegmenter(language) !== null;

const IN_JAPANESE = new RegExp(`[${JAPANESE}]`);
const IN_THAI = new RegExp(`[${THAI}]`);
const WORD_LIKE = { ja: IN_JAPANESE, th: IN_THAI };

function isWordLikeSegment(segment: string, language: string): boolean {
  const own = analysedLanguage(language);
  return (own === 'ja' || own === 'th' ? WORD_LIKE[own] : /[\p{L}\p{N}]/u).test(segment);
}

/** The platform's words, without spaces and punctuation; null when it cannot cut the language. */
export function segmentWithIntl(text: string, language: string): string[] | null {
  const segmenter = text === '' ? null : wordSegmenter(language);
  if (!segmenter) return null;
  const words: string[] = [];
  try {
    for (const { segment, isWordLike } of segmenter.segment(text)) {
      if (isWordLike && isWordLikeSegment(segment, language)) words.push(segment);
    }
  } catch {
    return null;
  }
  return words;
}

const LEADING = { ja: new RegExp(`^[${JAPANESE}]+`), th: new RegExp(`^[${THAI}]+`) };

/** A long run that comes back in one piece has not been understood. */
export function isUsefulWordSplit(text: string, pieces: readonly string[], language: string): boolean {
  const own = analysedLanguage(language);
  const run = own === 'ja' || own === 'th' ? (LEADING[own].exec(text)?.[0] ?? text) : text;
  return pieces.length > (run.length > 4 ? 1 : 0);
}

/** The words of a Japanese or Thai text in their order; null for every other language. */
export function segmentLookupWords(
  text: string,
  language: string,
  knownTerms: readonly string[] = NO_TERMS,
): string[] | null {
  const own = analysedLanguage(language);
  if (own !== 'ja' && own !== 'th') return null;
  // The platform tears every Japanese verb apart: 見|まし|た.
  if (own === 'ja') return segmentJapaneseFallback(text);
  const words = segmentWithIntl(text, own);
  if (words && isUsefulWordSplit(text, words, own)) return words;
  return segmentThaiFallback(text, knownTerms);
}

async function segmentOnHost(text: string): Promise<string[]> {
  try {
    const words = (await thaiTextShaping()?.segmentWords?.(text)) ?? [];
    return words.map((word) => word.trim()).filter((word) => IN_THAI.test(word));
  } catch {
    return [];
  }
}

/** For Thai the host's own segmenter comes first. */
export async function segmentLookupWordsAsync(
  text: string,
  language: string,
  knownTerms: readonly string[] = NO_TERMS,
): Promise<string[] | null> {
  if (analysedLanguage(language) === 'th') {
    const words = await segmentOnHost(text);
    if (words.length > 1 || (words.length === 1 && words[0] !== text)) return words;
    if (!hasIntlWordSegmenter(language)) await loadThaiLexicon();
  }
  return segmentLookupWords(text, language, knownTerms);
}
