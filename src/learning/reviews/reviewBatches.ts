import type { UserBook } from '../../core/records/book';

export interface ReviewBatch<Word extends { id: string }> {
  bookId: string;
  words: Word[];
}

/** The due words of several books as one list; a word that stands in two books is reviewed once. */
export function mergeReviewBatches<Word extends { id: string }>(batches: ReviewBatch<Word>[]) {
  const records = new Map<string, Word>();
  const bookIdsByWordId = new Map<string, string[]>();
  for (const { bookId, words } of batches) {
    for (const word of words) {
      if (!records.has(word.id)) records.set(word.id, word);
      const bookIds = bookIdsByWordId.get(word.id) ?? [];
      if (!bookIds.includes(bookId)) bookIdsByWordId.set(word.id, [...bookIds, bookId]);
    }
  }
  return { records: [...records.values()], bookIdsByWordId: Object.fromEntries(bookIdsByWordId) };
}

const plain = (code = '') => code.trim().toLowerCase();

/** The books that may hold due words: those that were begun, and the preferred one in any case. */
export function selectLearnedReviewBookIds(books: UserBook[], language: string, preferred = ''): string[] {
  const begun = books
    .filter((book) => plain(book.languageCode) === plain(language) && (book.learnedWords ?? 0) > 0)
    .map((book) => book.id);
  const ids = begun.includes(preferred) ? begun : [preferred, ...begun];
  return [...new Set(ids)].filter(Boolean);
}
