import { createHash } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import type { WordsSettings } from '../../src/core/records/study';
import { dayOf } from '../clock';
import { type Book, bookOfWord, booksOf } from '../content/books';
import { entryOf } from '../content/entries';
import type { Input } from '../input';
import { type LearnerWord, learnerWords } from './learnerWords';
import { settingsOf } from './settings';

/** How far a learner has come with some words: those of a book, or of a whole language. */
export interface Studied {
  userId: string;
  settings: Required<WordsSettings>;
  today: string;
  /** The words in the order that the learner chose. */
  ids: string[];
  word(id: string): LearnerWord;
}

export interface Progress extends Studied {
  book: Book;
}

/** Mixed up, and yet the same each time for the same seed. */
export function shuffled<T>(items: T[], seed: string, idOf: (item: T) => string = String): T[] {
  const place = (item: T) =>
    createHash('sha1')
      .update(`${seed}|${idOf(item)}`)
      .digest('hex');
  return items
    .map((item) => [place(item), item] as const)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([, item]) => item);
}

/** The flip cards of a book, from the front, from the back, or mixed by the learner's seed. */
export function cardsInOrder<T>(items: T[], input: Input, idOf?: (item: T) => string): T[] {
  const order = input.oneOf('order', ['reverse', 'random']);
  if (order === 'random') return shuffled(items, input.maybeText('seed') ?? '', idOf);
  return order === 'reverse' ? items.toReversed() : items;
}

function inOrder(ids: string[], order: string, seed: string): string[] {
  if (order === 'random') return shuffled(ids, seed);
  return order === 'desc' ? ids.reverse() : ids;
}

function studied(books: Book[], language: LanguageCode, userId: string, today: string): Studied {
  const words = learnerWords(userId, language);
  const settings = settingsOf(userId);
  const ids = books.flatMap((book) => [...book.words.keys()]);
  return {
    userId,
    settings,
    today,
    ids: inOrder(ids, settings.wordOrder, userId),
    word: (id) => words.get(id) ?? {},
  };
}

export const progressIn = (book: Book, userId: string, now: number): Progress => ({
  ...studied([book], book.languageCode, userId, dayOf(now)),
  book,
});

/** What the learner took from the dictionary into an own book, and studied there. */
const learnedInNoBook = (language: LanguageCode, userId: string): string[] =>
  learnerWords(userId, language)
    .all()
    .flatMap(([id, { memory }]) => (memory && !bookOfWord(language, id) && entryOf(language, id) ? id : []));

/** All words of a language together: one that was learned comes back whichever book is studied by now. */
export function progressInAll(language: LanguageCode, userId: string, today: string): Studied {
  const inBooks = studied(booksOf(language), language, userId, today);
  return { ...inBooks, ids: [...inBooks.ids, ...learnedInNoBook(language, userId)] };
}

/** The same for whoever studies one of them. */
export const allBooks = ({ book, userId, today }: Progress): Studied =>
  progressInAll(book.languageCode, userId, today);

/** Words to learn: neither begun nor taken out of study. */
export const newWords = ({ ids, word }: Studied): string[] =>
  ids.filter((id) => !word(id).memory && !word(id).mark);

const dueDay = ({ word }: Studied, id: string) => word(id).memory?.due ?? '';

/** Words to review by the end of a day, the longest waiting first. */
export const dueWords = (progress: Studied, day = progress.today): string[] =>
  progress.ids
    .filter((id) => {
      const { memory, mark } = progress.word(id);
      return memory && !mark && memory.due <= day;
    })
    .sort((a, b) => dueDay(progress, a).localeCompare(dueDay(progress, b)));

export const isDoneToday = ({ word, today }: Studied, id: string): boolean =>
  word(id).memory?.reviewedOn === today;
