import type { LanguageCode } from '../../src/core/language';
import { type Book, booksOf, findBook } from '../content/books';
import { collection } from '../records';

interface Choice {
  bookId: string;
  updatedAt: string;
}

export const bookChoices = (userId: string) => collection<Choice>(`active-book/${userId}`);

/** Until the first-run flow lets the learner choose, the first book is the active one. */
export function activeBook(userId: string, language: LanguageCode): Book | undefined {
  const chosen = bookChoices(userId).get(language);
  return (chosen && findBook(language, chosen.bookId)) ?? booksOf(language)[0];
}
