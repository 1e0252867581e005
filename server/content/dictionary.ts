import type { LanguageCode } from '../../src/core/language';
import type { Example, ExampleWord, WordEntry } from '../../src/data/wordFile';
import { type Book, booksOf } from './books';

export interface Found {
  entry: WordEntry;
  book: Book;
  /** The best match has the least. */
  rank: number;
}

/** Accents of Latin and Cyrillic letters are often left out in a search; marks of other scripts are letters. */
export const searchable = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .toLowerCase()
    .trim();

const allWords = (language: LanguageCode) =>
  booksOf(language).flatMap((book) => [...book.words.values()].map((entry) => ({ entry, book })));

export const examplesOf = (entry: WordEntry): Example[] => entry.senses.flatMap(({ examples }) => examples);

/** The words of every example sentence, which know the dictionary forms of what stands in it. */
const exampleWords = (language: LanguageCode): ExampleWord[] =>
  allWords(language).flatMap(({ entry }) => examplesOf(entry).flatMap(({ words = [] }) => words));

/** What a word form is explained as in an example, for words that have no entry of their own too. */
export function findForm(language: LanguageCode, ...forms: string[]): ExampleWord | undefined {
  const wanted = forms.map(searchable).filter(Boolean);
  const words = exampleWords(language);
  return (
    words.find(({ token }) => wanted.includes(searchable(token))) ??
    words.find(({ term }) => wanted.includes(searchable(term)))
  );
}

export const BY_MEANING = 3;

function rankOf(entry: WordEntry, wanted: string[]): number {
  const { word, reading, kana = '', phonetic = '', senses, cantonese } = entry;
  const other = cantonese ? [cantonese.hans, ...Object.values(cantonese.gz ?? {})] : [];
  const names = [word, kana, reading, phonetic, ...other].map(searchable).filter(Boolean);
  const matches = (test: (name: string, text: string) => boolean) =>
    names.some((name) => wanted.some((text) => test(name, text)));
  if (matches((name, text) => name === text)) return 0;
  if (matches((name, text) => name.startsWith(text))) return 1;
  if (matches((name, text) => name.includes(text))) return 2;
  const meanings = senses.flatMap(({ meaning }) => [meaning.zh, meaning.en]).map(searchable);
  const [asked = ''] = wanted;
  if (meanings.some((meaning) => meaning.split(/[;；,，]\s*/).includes(asked))) return BY_MEANING;
  return meanings.some((meaning) => meaning.includes(asked)) ? BY_MEANING + 1 : Number.POSITIVE_INFINITY;
}

/** Words by their form, an inflected form, their reading or a meaning, best match first. */
export function searchWords(language: LanguageCode, query: string): Found[] {
  const asked = searchable(query);
  if (!asked) return [];
  const form = findForm(language, query);
  const wanted = form ? [asked, searchable(form.term)] : [asked];
  return allWords(language)
    .map(({ entry, book }) => ({ entry, book, rank: rankOf(entry, wanted) }))
    .filter(({ rank }) => Number.isFinite(rank))
    .sort((a, b) => a.rank - b.rank);
}

export function searchExamples(
  language: LanguageCode,
  query: string,
): { entry: WordEntry; example: Example }[] {
  const asked = searchable(query);
  if (!asked) return [];
  return allWords(language)
    .flatMap(({ entry }) => examplesOf(entry).map((example) => ({ entry, example })))
    .filter(({ example: { text, meaning } }) =>
      [text, meaning.zh, meaning.en].some((one) => searchable(one).includes(asked)),
    );
}
