import type { LanguageCode } from '../../src/core/language';
import { type Book, booksOf, findBook } from '../content/books';
import { collection } from '../records';
import { studiesFirstBook } from './formerLearners';

interface Choice {
  bookId: string;
  updatedAt: string;
}

export const bookChoices = (userId: string) => collection<Choice>(`active-book/${userId}`);

/** None until one is chosen, except for whoever was here before there was a choice. */
export function activeBook(userId: string, language: LanguageCode): Book | undefined {
  const chosen = bookChoices(userId).get(language);
  const book = chosen && findBook(language, chosen.bookId);
  return book ?? (studiesFirstBook(userId, language) ? booksOf(language)[0] : undefined);
}
