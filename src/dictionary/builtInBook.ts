import { contentPreferenceSnapshot, getCantoneseContentPreference } from '../core/cantonesePreference';
import { useCurrentUiLocale } from '../core/currentUiLocale';
import type { UiLocale } from '../core/language';
import { getLearningLanguage } from '../core/learningLanguage';
import type { PlanWord } from '../core/records/word';
import { words } from '../data/outlines/words';
import type { WordEntry } from '../data/wordFile';
import { keepForeignTexts } from '../i18n/courseTexts';
import { chromeT } from '../i18n/uiLocale';
import { cantoneseForm } from './cantoneseForm';
import { planWord, type StarterGuestBook, toStarterGuestBook } from './wordBook';

type Outline = Awaited<ReturnType<(typeof words)['kr']>>;

const NO_BOOK: Outline = { outline: [], lessons: {}, files: {} };

let shelf = NO_BOOK;
/** Every word's theme, in book order. */
let themeOf: ReadonlyMap<string, string> = new Map();
let index: readonly BuiltInName[] = [];
const entryById = new Map<string, WordEntry>();
let loading: Promise<void> | null = null;

/** What is known of a word before its theme is loaded. */
export type BuiltInName = readonly [id: string, word: string];

/** Learners see our own message, not the device's error. */
function failToLoad(): never {
  throw new Error(chromeT('common.loadFailed'));
}

async function load(): Promise<void> {
  shelf = await words[getLearningLanguage()]();
  index = shelf.outline.flatMap(({ words }) => words);
  themeOf = new Map(shelf.outline.flatMap(({ id, words }) => words.map(([wordId]) => [wordId, id] as const)));
}

/**
 * Loads the outline of the book that is built into the running edition: its name, themes and words. Until this has
 * finished everything here answers as if there were no book, so it belongs before the first screen.
 */
export function preloadGuestContent(): Promise<void> {
  loading ??= load().catch(() => {
    loading = null;
    failToLoad();
  });
  return loading;
}

/** The words of the book in its order, loaded or not. */
export const builtInNames = (): readonly BuiltInName[] => index;

export const isBuiltIn = (wordId: string): boolean => themeOf.has(wordId);

/** Loads the themes that hold these words. Words of other books are none of its business. */
export async function loadBuiltInWords(wordIds: readonly string[]): Promise<void> {
  await preloadGuestContent();
  const missing = wordIds.filter((id) => !isAtHand(id)).flatMap((id) => themeOf.get(id) ?? []);
  const themes = [...new Set(missing)];
  const loaded = await Promise.all(themes.map((theme) => shelf.lessons[theme]?.())).catch(failToLoad);
  const entries = loaded.flatMap((file) => file?.default.words ?? []);
  for (const entry of entries) entryById.set(entry.id, entry);
  keepForeignTexts(entries);
}

let listed: readonly WordEntry[] = [];
let listing: Promise<void> | null = null;

async function loadList(): Promise<void> {
  await preloadGuestContent();
  const { entries } = (await shelf.list?.()) ?? { entries: [] };
  keepForeignTexts(entries);
  listed = entries;
}

/**
 * For code that needs every word, in short: to look up any of them, or to show them in a list. Whoever shows all that
 * is known of a word loads it with `loadBuiltInWords`.
 */
export function loadBuiltInBook(): Promise<void> {
  listing ??= loadList().catch(() => {
    listing = null;
    failToLoad();
  });
  return listing;
}

/** A word whose theme is loaded. */
export const builtInEntry = (wordId: string): WordEntry | undefined => entryById.get(wordId);

/** Whether all that the book says of a word can be read at once; of other words it says nothing. */
export const isAtHand = (wordId: string): boolean => !isBuiltIn(wordId) || entryById.has(wordId);

/** The words whose themes are loaded, in no order. */
export const entriesAtHand = (): readonly WordEntry[] => [...entryById.values()];

/** Every word of the book in short, in its order; empty until `loadBuiltInBook` has finished. */
export const builtInEntries = (): readonly WordEntry[] => listed;

/** Makes something of a word once, until the interface language or the form of Cantonese changes. */
export function oncePerWord<Made>(make: (entry: WordEntry, locale: UiLocale) => Made) {
  let form = '';
  // By the entry, not its id: the list has a shorter one of the same word.
  let made = new WeakMap<WordEntry, Made>();
  return (entry: WordEntry): Made => {
    const { locale } = useCurrentUiLocale.getState();
    const wanted = locale + (getLearningLanguage() === 'yue' ? contentPreferenceSnapshot() : '');
    if (wanted !== form) made = new WeakMap();
    form = wanted;
    const known = made.get(entry) ?? make(entry, locale);
    made.set(entry, known);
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

/** What the catalogue tells of the built-in words. */
export function builtInBook(): StarterGuestBook | null {
  const { locale } = useCurrentUiLocale.getState();
  if (shelf.about && book?.locale !== locale) {
    book = { locale, value: toStarterGuestBook(shelf.about, shelf.outline, getLearningLanguage(), locale) };
  }
  return book?.value ?? null;
}
