import { contentPreferenceSnapshot, getCantoneseContentPreference } from '../core/cantonesePreference';
import type { UiLocale } from '../core/language';
import { getLearningLanguage } from '../core/learningLanguage';
import type { PlanWord } from '../core/records/word';
import { useCurrentUiLocale } from '../core/uiLocale';
import { words } from '../data/outlines/words';
import type { WordEntry } from '../data/wordFile';
import { addCourseContent } from '../i18n/courseTexts';
import { cantoneseForm } from './cantoneseForm';
import { planWord, type StarterGuestBook, toStarterGuestBook, type WordFiles } from './wordBook';

let files: WordFiles | null = null;
let entries: readonly WordEntry[] = [];
let entryById: ReadonlyMap<string, WordEntry> = new Map();
let loading: Promise<void> | null = null;

async function load(): Promise<void> {
  const { about: book, outline, lessons } = await words[getLearningLanguage()]();
  if (!book) return;
  const themes = await Promise.all(outline.map(async ({ id }) => (await lessons[id]?.())?.default ?? []));
  files = { book, themes: themes.flat() };
  addCourseContent(files);
  entries = files.themes.flatMap(({ words }) => words);
  entryById = new Map(entries.map((entry) => [entry.id, entry]));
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

export const builtInEntries = (): readonly WordEntry[] => entries;

export const builtInEntry = (wordId: string): WordEntry | undefined => entryById.get(wordId);

/** Makes something of a word once, until the interface language or the form of Cantonese changes. */
export function oncePerWord<Made>(make: (entry: WordEntry, locale: UiLocale) => Made) {
  let form = '';
  let made = new Map<string, Made>();
  return (entry: WordEntry): Made => {
    const { locale } = useCurrentUiLocale.getState();
    const wanted = locale + (getLearningLanguage() === 'yue' ? contentPreferenceSnapshot() : '');
    if (wanted !== form) made = new Map();
    form = wanted;
    const known = made.get(entry.id) ?? make(entry, locale);
    made.set(entry.id, known);
    return known;
  };
}

/** A built-in word in the interface language. Turning all of them at the start would hold it up. */
export const builtInWord: (entry: WordEntry) => PlanWord = oncePerWord((entry, locale) => {
  const language = getLearningLanguage();
  const form = language === 'yue' ? cantoneseForm(entry, getCantoneseContentPreference()) : entry;
  return planWord(form, language, locale);
});

let book: { locale: UiLocale; value: StarterGuestBook } | null = null;

/** The built-in words as a book. */
export function builtInBook(): StarterGuestBook | null {
  const { locale } = useCurrentUiLocale.getState();
  if (files && book?.locale !== locale) {
    const about = toStarterGuestBook(files, getLearningLanguage(), locale);
    const value = {
      ...about,
      get words() {
        return entries.map(builtInWord);
      },
    };
    book = { locale, value };
  }
  return book?.value ?? null;
}
