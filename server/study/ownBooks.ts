import type { LanguageCode } from '../../src/core/language';
import type { CustomBookType, CustomBookWord } from '../../src/core/records/customBook';
import { type Change, collection } from '../records';
import { isMastered, type LearnerWord, learnerWords } from './learnerWords';
import type { Memory } from './memory';
import { unfileWords } from './notebook';

/** A book that the learner has made. */
export interface OwnBook {
  id: string;
  languageCode: LanguageCode;
  name: string;
  description?: string;
  bookType: CustomBookType;
}

/** A dictionary word that was collected brings nothing of its own: its texts and its memory stand elsewhere. */
export interface OwnWord {
  word?: string;
  reading?: string;
  translation?: string;
  userNote?: string;
  memory?: Memory;
}

export const ownBooks = (userId: string) => collection<OwnBook>(`custom-books/${userId}`);
export const ownWords = (userId: string, bookId: string) =>
  collection<OwnWord>(`custom-words/${userId}/${bookId}`);

export const isCollected = ({ word }: OwnWord): boolean => word === undefined;

/** The notebook lists what is saved among the favourites, and no longer does so once it has left them. */
export function withoutWords(userId: string, book: OwnBook, wordIds: string[]): Change[] {
  const words = ownWords(userId, book.id);
  const unfiled = book.bookType === 'favorite' ? unfileWords(userId, book.languageCode, wordIds) : [];
  return [...wordIds.map((id) => words.drop(id)), ...unfiled];
}

/** What is known about the learner and a word of an own book. */
export const learnedOf = (
  userId: string,
  { languageCode }: OwnBook,
  id: string,
  own: OwnWord,
): LearnerWord =>
  isCollected(own) ? (learnerWords(userId, languageCode).get(id) ?? {}) : { memory: own.memory };

export function statusOf(word: LearnerWord): CustomBookWord['status'] {
  if (word.mark || isMastered(word)) return 'mastered';
  return word.memory ? 'learning' : 'new';
}
