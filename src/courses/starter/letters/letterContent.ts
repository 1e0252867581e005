import type { LanguageCode, UiLocale } from '../../../core/language';
import { letters } from '../../../data/outlines/letters';
import { turnedContent } from '../../../i18n/turnedContent';
import { progressLanguage } from '../progressLanguage';
import { EN_CONTENT } from './englishLetters';
import { JA_CONTENT } from './japaneseLetters';
import { koreanLetters } from './koreanLetters';
import { koreanOverview } from './koreanOverview';
import type { LetterContentSource, StarterContent } from './letterRecords';

const sources = new Map<string, LetterContentSource>();
const turned = new Map<string, StarterContent>();

const isTaught = (code: string): code is LanguageCode => ['kr', 'ja', 'en'].includes(code);

async function read(code: LanguageCode): Promise<LetterContentSource | null> {
  const { files } = await letters[code]();
  const [cards, rules, words, notes, overview] = await Promise.all([
    files.cards?.(),
    files.rules?.(),
    files.words?.(),
    files.notes?.(),
    files.overview?.(),
  ]);
  const alphabet =
    code === 'kr' ? cards && koreanLetters(cards.default) : code === 'ja' ? JA_CONTENT : EN_CONTENT;
  if (!alphabet) return null;
  const content = {
    ...alphabet,
    rules: rules?.default ?? [],
    vocabPacks: words?.default ?? [],
    grammar: notes?.default ?? [],
  };
  return overview ? { ...content, overview: koreanOverview(overview.default, content) } : content;
}

/** Fetches the letters of a language that teaches them; everything that shows them answers at once after it. */
export async function loadStarterLetters(language: string): Promise<void> {
  const code = progressLanguage(language);
  if (!isTaught(code) || sources.has(code)) return;
  const source = await read(code);
  if (source) sources.set(code, source);
}

/** The letters as their authors wrote them, in both interface languages. */
export const letterSource = (language: string): LetterContentSource | null =>
  sources.get(progressLanguage(language)) ?? null;

/** The letters in the interface language, once they are loaded: the same object for everybody. */
export function getStarterContent(language: string, locale: UiLocale = 'zh-CN'): StarterContent | null {
  const source = letterSource(language);
  if (!source) return null;
  const place = `${progressLanguage(language)} ${locale}`;
  const known = turned.get(place) ?? turnedContent(source, locale);
  turned.set(place, known);
  return known;
}

export const hasStarterContent = (language: string): boolean => letterSource(language) !== null;
