import { createHash } from 'node:crypto';
import type { WordsSettings } from '../../src/core/records/study';
import { dayOf } from '../clock';
import type { Book } from '../content/books';
import type { Input } from '../input';
import { type LearnerWord, learnerWords } from './learnerWords';
import { settingsOf } from './settings';

/** How far a learner has come in one book. */
export interface Progress {
  userId: string;
  book: Book;
  settings: Required<WordsSettings>;
  today: string;
  /** The book's words in the order that the learner chose. */
  ids: string[];
  word(id: string): LearnerWord;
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

export function progressIn(book: Book, userId: string, now: number): Progress {
  const words = learnerWords(userId, book.languageCode);
  const settings = settingsOf(userId);
  return {
    userId,
    book,
    settings,
    today: dayOf(now),
    ids: inOrder([...book.words.keys()], settings.wordOrder, userId),
    word: (id) => words.get(id) ?? {},
  };
}

/** Words to learn: neither begun nor taken out of study. */
export const newWords = ({ ids, word }: Progress): string[] =>
  ids.filter((id) => !word(id).memory && !word(id).mark);

const dueDay = ({ word }: Progress, id: string) => word(id).memory?.due ?? '';

/** Words to review by the end of a day, the longest waiting first. */
export const dueWords = (progress: Progress, day = progress.today): string[] =>
  progress.ids
    .filter((id) => {
      const { memory, mark } = progress.word(id);
      return memory && !mark && memory.due <= day && memory.reviewedOn !== progress.today;
    })
    .sort((a, b) => dueDay(progress, a).localeCompare(dueDay(progress, b)));

export const isDoneToday = ({ word, today }: Progress, id: string): boolean =>
  word(id).memory?.reviewedOn === today;
