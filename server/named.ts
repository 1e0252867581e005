import { randomUUID } from 'node:crypto';
import type { Call } from './call';
import { type Book, findBook } from './content/books';
import { entryOf } from './content/entries';
import type { Input } from './input';
import { noSuchBook, noSuchWord, Refusal } from './refusal';
import type { Rating } from './study/memory';

/** The book that a request names. */
export function bookIn({ input, language }: Call): Book {
  const book = findBook(language, input.text('bookId'));
  if (!book) throw noSuchBook();
  return book;
}

/** What a client names itself is one thing, however often it arrives. Dictionary words have other names. */
export const newIdIn = (input: Input, member = 'clientId'): string =>
  /^[\da-f]{32}$/.exec(input.maybeText(member) ?? '')?.[0] ?? randomUUID();

export function ratingIn(input: Input): Rating {
  const rating = input.number('rating', -1);
  if (rating !== 0 && rating !== 1 && rating !== 2) throw new Refusal(400, '评分无效');
  return rating;
}

/** How a word was written before it was rated; what a request does not say was not so. */
export const writingIn = (input: Input) => ({
  byHand: input.flag('handwriting') === true,
  fromMemory: input.flag('fromMemory') === true,
});

/** The id of a word that the dictionary has. */
export function wordIdIn({ input, language }: Call): string {
  const id = input.text('wordId');
  if (!entryOf(language, id)) throw noSuchWord();
  return id;
}

/** A study day that the client tells. */
export function dayIn(input: Input, member: string): string | undefined {
  const day = input.maybeText(member);
  if (day === undefined) return undefined;
  if (!/^\d{4}-\d{2}-\d{2}$/.test(day) || Number.isNaN(Date.parse(day))) throw new Refusal(400, '日期无效');
  return day;
}
