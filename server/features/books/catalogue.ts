import type { BookOverview, UserBook } from '../../../src/core/records/book';
import type { Call } from '../../call';
import { type Book, booksOf } from '../../content/books';
import { textIn } from '../../content/localized';
import { isMastered, stateOf } from '../../study/learnerWords';
import { progressIn } from '../../study/progress';
import { settingsOf } from '../../study/settings';
import { read as readActiveBook } from './activeBook';

/** What anybody may see of the books. */
export const list = ({ language, locale }: Call) =>
  booksOf(language).map(({ bookId, name, description, words }) => ({
    id: bookId,
    bookName: textIn(name, locale),
    description: textIn(description, locale),
    keywords: [],
    wordCount: words.size,
  }));

function withProgress({ learner, locale, now }: Call, book: Book): UserBook {
  const { ids, word } = progressIn(book, learner.id, now);
  return {
    id: book.bookId,
    name: textIn(book.name, locale),
    description: textIn(book.description, locale),
    keywords: [],
    totalWords: ids.length,
    learnedWords: ids.filter((id) => stateOf(word(id))).length,
    masteredWords: ids.filter((id) => isMastered(word(id))).length,
    languageCode: book.languageCode,
  };
}

export const userBooks = (call: Call): UserBook[] =>
  booksOf(call.language).map((book) => withProgress(call, book));

export const overview = (call: Call): BookOverview => ({
  books: userBooks(call),
  activeBook: readActiveBook(call),
  dailyNewWords: settingsOf(call.learner.id).dailyNewWords,
  errors: {},
});
