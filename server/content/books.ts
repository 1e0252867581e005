import { existsSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import type { BookFile, ThemeFile, WordEntry } from '../../src/data/wordFile';

export interface Book extends Omit<BookFile, 'themes'> {
  languageCode: LanguageCode;
  words: ReadonlyMap<string, WordEntry>;
}

/** The words that are built into the client come first; what only the server has follows. */
const folders = (language: LanguageCode) => [
  new URL(`../../src/data/${language}/words/`, import.meta.url),
  new URL(`../books/${language}/`, import.meta.url),
];

const readJson = <T>(address: URL) => JSON.parse(readFileSync(address, 'utf8')) as T;

function readBook(languageCode: LanguageCode, folder: URL): Book[] {
  const address = new URL('book.json', folder);
  if (!existsSync(address)) return [];
  const { themes, ...book } = readJson<BookFile>(address);
  const entries = themes.flatMap((theme) => readJson<ThemeFile>(new URL(`${theme}.json`, folder)).words);
  return [{ ...book, languageCode, words: new Map(entries.map((entry) => [entry.id, entry])) }];
}

/** A later book leaves out what an earlier one teaches: a word has one place, and the learner one memory of it. */
function withoutRepeats(books: Book[]): Book[] {
  const taught = new Set<string>();
  return books.map((book) => {
    const words = [...book.words].filter(([, { word }]) => !taught.has(word));
    for (const [, { word }] of words) taught.add(word);
    return { ...book, words: new Map(words) };
  });
}

const shelves = new Map<LanguageCode, Book[]>();

export function booksOf(language: LanguageCode): Book[] {
  let books = shelves.get(language);
  books ??= withoutRepeats(folders(language).flatMap((folder) => readBook(language, folder)));
  shelves.set(language, books);
  return books;
}

export const findBook = (language: LanguageCode, bookId: string): Book | undefined =>
  booksOf(language).find((book) => book.bookId === bookId);

/** The book in which a word stands. */
export const bookOfWord = (language: LanguageCode, wordId: string): Book | undefined =>
  booksOf(language).find(({ words }) => words.has(wordId));
