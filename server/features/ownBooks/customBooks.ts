import type { CollectedStatus, CustomBook, CustomBookStats } from '../../../src/core/records/customBook';
import type { Call } from '../../call';
import { newIdIn } from '../../named';
import { save } from '../../records';
import { noSuchBook } from '../../refusal';
import { learnedOf, type OwnBook, ownBooks, ownWords, statusOf, withoutWords } from '../../study/ownBooks';

const LONGEST_NAME = 50;
const LONGEST_DESCRIPTION = 500;

const booksIn = ({ learner, language }: Call): OwnBook[] =>
  ownBooks(learner.id)
    .values()
    .filter(({ languageCode }) => languageCode === language);

/** The learner's book that a request names; nobody else's is ever found. */
export function ownBookIn({ learner, input }: Call): OwnBook {
  const book = ownBooks(learner.id).get(input.text('bookId'));
  if (!book) throw noSuchBook();
  return book;
}

function describe({ learner }: Call, book: OwnBook): CustomBook {
  const { id, name, description, bookType } = book;
  const statuses = ownWords(learner.id, id)
    .all()
    .map(([wordId, own]) => statusOf(learnedOf(learner.id, book, wordId, own)));
  return {
    id,
    name,
    description,
    bookType,
    wordCount: statuses.length,
    learnedCount: statuses.filter((status) => status === 'learning').length,
    masteredCount: statuses.filter((status) => status === 'mastered').length,
  };
}

export const list = (call: Call): CustomBook[] => booksIn(call).map((book) => describe(call, book));

/**
 * A language has one book of favourites: a second request for it returns the first. Any other book that is sent again
 * takes the new name, since the learner may have changed it after an answer was lost.
 */
export function create(call: Call): CustomBook {
  const { learner, language, input } = call;
  const bookType = input.oneOf('bookType', ['custom', 'favorite', 'imported']) ?? 'custom';
  const favourites = booksIn(call).find((book) => book.bookType === 'favorite');
  if (bookType === 'favorite' && favourites) return describe(call, favourites);
  const book: OwnBook = {
    id: newIdIn(input),
    languageCode: language,
    name: input.written('name', LONGEST_NAME),
    description: input.maybeWritten('description', LONGEST_DESCRIPTION),
    bookType,
  };
  save(ownBooks(learner.id).put(book.id, book));
  return describe(call, book);
}

export function change(call: Call): void {
  const { learner, input } = call;
  const book = ownBookIn(call);
  // An empty description takes the old one away.
  const description =
    'description' in input.members
      ? input.maybeWritten('description', LONGEST_DESCRIPTION)
      : book.description;
  const name = input.maybeWritten('name', LONGEST_NAME) ?? book.name;
  save(ownBooks(learner.id).put(book.id, { ...book, name, description }));
}

export function remove(call: Call): void {
  const { learner } = call;
  const book = ownBookIn(call);
  const wordIds = ownWords(learner.id, book.id)
    .all()
    .map(([id]) => id);
  save(ownBooks(learner.id).drop(book.id), ...withoutWords(learner.id, book, wordIds));
}

export function stats(call: Call): CustomBookStats {
  const books = list(call);
  return {
    totalBooks: books.length,
    totalWords: books.reduce((sum, { wordCount }) => sum + wordCount, 0),
    masteredWords: books.reduce((sum, { masteredCount = 0 }) => sum + masteredCount, 0),
  };
}

/** The books that hold a dictionary word; for several words a status each. */
export function whereCollected(call: Call): CollectedStatus | { items: Record<string, CollectedStatus> } {
  const all = booksIn(call).map(({ id }) => id);
  const holding = (wordId: string): CollectedStatus => {
    const books = all.filter((id) => ownWords(call.learner.id, id).get(wordId));
    return { collected: books.length > 0, books };
  };
  const ids = call.input.texts('wordIds');
  if (ids.length === 0) return holding(call.input.text('wordId'));
  return { items: Object.fromEntries(ids.map((id) => [id, holding(id)])) };
}
