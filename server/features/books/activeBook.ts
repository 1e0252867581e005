import type { LanguageCode } from '../../../src/core/language';
import type { ActiveBook } from '../../../src/core/records/book';
import type { Call } from '../../call';
import { type Book, booksOf, findBook } from '../../content/books';
import { textIn } from '../../content/localized';
import { bookIn } from '../../named';
import { collection, save } from '../../records';
import { isMastered } from '../../study/learnerWords';
import { sourceChange } from '../../study/practiceSource';
import { progressIn } from '../../study/progress';

interface Choice {
  bookId: string;
  updatedAt: string;
}

const choices = (userId: string) => collection<Choice>(`active-book/${userId}`);

/** Until the first-run flow lets the learner choose, the first book is the active one. */
export function activeBook(userId: string, language: LanguageCode): Book | undefined {
  const chosen = choices(userId).get(language);
  return (chosen && findBook(language, chosen.bookId)) ?? booksOf(language)[0];
}

export function read({ learner, language, locale, now }: Call): ActiveBook | null {
  const book = activeBook(learner.id, language);
  if (!book) return null;
  const { ids, word } = progressIn(book, learner.id, now);
  const { bookId } = book;
  return {
    userId: learner.id,
    languageCode: language,
    bookType: 'system',
    bookId,
    bookInfo: {
      id: bookId,
      courseId: bookId,
      name: textIn(book.name, locale),
      wordCount: ids.length,
      masteredCount: ids.filter((id) => isMastered(word(id))).length,
    },
    updatedAt:
      choices(learner.id).get(language)?.updatedAt ?? `${book.contentVersion.slice(0, 10)}T00:00:00Z`,
  };
}

/** Whoever chooses a book wants to study it: practice of the wrong answers ends. */
export function choose(call: Call): void {
  const { learner, language, now } = call;
  const choice = { bookId: bookIn(call).bookId, updatedAt: new Date(now).toISOString() };
  save(
    choices(learner.id).put(language, choice),
    sourceChange(learner.id, language, now, { source: 'active_book' }),
  );
}

/** The same in the words of older clients. */
export function readLegacy(call: Call) {
  const active = read(call);
  if (!active) return null;
  const { id, courseId, name, wordCount, masteredCount } = active.bookInfo;
  return { id, courseId, courseName: name, course: name, total: wordCount, rememberCount: masteredCount };
}
