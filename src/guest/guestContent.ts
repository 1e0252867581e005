import type { LanguageCode } from '../core/language';
import { getLearningLanguage } from '../core/learningLanguage';
import { useCurrentUiLocale } from '../core/uiLocale';
import { wordBooks } from '../data/wordBooks';
import type { WordEntry } from '../data/wordFile';
import { englishByChinese } from './bilingualTexts';
import { type StarterGuestBook, toStarterGuestBook, type WordFiles } from './wordBook';

let files: WordFiles | null = null;
let entries: ReadonlyMap<string, WordEntry> = new Map();
let loading: Promise<void> | null = null;

async function load(): Promise<void> {
  const books: Partial<Record<LanguageCode, () => Promise<{ files: WordFiles }>>> = wordBooks;
  const loaded = await books[getLearningLanguage()]?.();
  if (!loaded) return;
  files = loaded.files;
  entries = new Map(files.themes.flatMap(({ words }) => words.map((entry) => [entry.id, entry])));
}

/**
 * Loads the words that are built into the running edition. Everything in this folder answers at once, and as if
 * there were no built-in words until this has finished, so it belongs before the first screen.
 */
export function preloadGuestContent(): Promise<void> {
  loading ??= load().catch((error: unknown) => {
    loading = null;
    throw error;
  });
  return loading;
}

export const builtInEntries = (): readonly WordEntry[] => [...entries.values()];

export const builtInEntry = (wordId: string): WordEntry | undefined => entries.get(wordId);

/** Chinese to English for all texts of the built-in words, for whoever localises a text without its record. */
export const builtInEnglish = (): ReadonlyMap<string, string> => englishByChinese(files);

let book: { en: boolean; value: StarterGuestBook } | null = null;

/** The edition's built-in words as a book, in the interface language. */
export function builtInBook(): StarterGuestBook | null {
  if (!files) return null;
  const { locale } = useCurrentUiLocale.getState();
  const en = locale === 'en';
  // Traditional Chinese comes from the Simplified text, so there are two books at most.
  if (book?.en !== en) book = { en, value: toStarterGuestBook(files, getLearningLanguage(), locale) };
  return book.value;
}
