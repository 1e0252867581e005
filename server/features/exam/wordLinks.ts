import type { LanguageCode } from '../../../src/core/language';
import { booksOf } from '../../content/books';
import { sentenceWordOf } from '../../content/sentenceWords';

const ids = new Map<LanguageCode, Map<string, string>>();

/** The word that a book teaches or explains under this dictionary form. */
export function wordIdOf(language: LanguageCode, term: string): string | undefined {
  let known = ids.get(language);
  if (!known) {
    const words = booksOf(language).flatMap((book) => [...book.words.values()]);
    known = new Map(words.map(({ word, id }) => [word, id]));
    ids.set(language, known);
  }
  return known.get(term) ?? sentenceWordOf(language, term)?.id;
}
