import type { ActiveBook } from '../../../src/core/records/book';
import type { Call } from '../../call';
import { textIn } from '../../content/localized';
import { bookIn } from '../../named';
import { save } from '../../records';
import { activeBook, bookChoices } from '../../study/activeBook';
import { isMastered } from '../../study/learnerWords';
import { sourceChange } from '../../study/practiceSource';
import { progressIn } from '../../study/progress';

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
      bookChoices(learner.id).get(language)?.updatedAt ?? `${book.contentVersion.slice(0, 10)}T00:00:00Z`,
  };
}

/** Whoever chooses a book wants to study it, so practice of the wrong answers ends. */
export function choose(call: Call): void {
  const { learner, language, now } = call;
  const choice = { bookId: bookIn(call).bookId, updatedAt: new Date(now).toISOString() };
  save(
    bookChoices(learner.id).put(language, choice),
    sourceChange(learner.id, language, now, { source: 'active_book' }),
  );
}

/** The same for older clients, which use other names. */
export function readLegacy(call: Call) {
  const active = read(call);
  if (!active) return null;
  const { id, courseId, name, wordCount, masteredCount } = active.bookInfo;
  return { id, courseId, courseName: name, course: name, total: wordCount, rememberCount: masteredCount };
}
