import { expect, test } from 'vitest';
import { signUp } from '../testing/client';

const { booksOf } = await import('../content/books');
const { plannedWords } = await import('./planDay');
const { practise } = await import('./practise');
const { dueWords, isDoneToday, newWords, progressIn } = await import('./progress');

const NOON = new Date(2027, 0, 1, 12);
const WORDS_A_BOOK = 160;
const DAYS = 70;
const BREAK = { from: 40, to: 47 };

/** The words of the long book as three short ones, which take its place on the shelf. */
function threeBooks() {
  const shelf = booksOf('kr');
  const books = shelf.slice(0, 1).flatMap((long) =>
    [0, 1, 2].map((place) => {
      const words = [...long.words].slice(place * WORDS_A_BOOK, (place + 1) * WORDS_A_BOOK);
      return { ...long, bookId: `part${place}`, words: new Map(words) };
    }),
  );
  shelf.splice(0, shelf.length, ...books);
  return books;
}

test('three books in a row with a week off: no word is lost, and no day has more than a hundred reviews', async () => {
  const { id: userId } = await signUp();
  const books = threeBooks();
  let answers = 0;
  const reviews: number[] = [];
  for (let day = 0; day < DAYS; day++) {
    if (day >= BREAK.from && day < BREAK.to) continue;
    const now = new Date(NOON).setDate(NOON.getDate() + day);
    const shelf = books.map((book) => progressIn(book, userId, now));
    const progress = shelf.find((one) => newWords(one).length > 0) ?? shelf[2];
    if (!progress) throw new Error('There is no book');

    const due = shelf.flatMap((one) => dueWords(one));
    const asked = plannedWords(progress);
    const old = asked.filter((id) => progress.word(id).memory);
    expect(due).toEqual(expect.arrayContaining(old));
    expect(old).toHaveLength(Math.min(100, due.length));
    reviews.push(old.length);
    for (const wordId of asked) {
      answers += 1;
      const rating = answers % 5 === 0 ? 0 : 2;
      practise({ userId, language: 'kr', wordId, rating, source: progress.book.bookId, now });
    }
    expect(plannedWords(progress).filter((id) => !isDoneToday(progress, id))).toEqual([]);
    if (day < BREAK.from || day >= BREAK.to + 7) expect(shelf.flatMap((one) => dueWords(one))).toEqual([]);
  }
  expect(Math.max(...reviews)).toBe(100);
});
