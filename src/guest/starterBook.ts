import { getLearningLanguage } from '../core/learningLanguage';
import type { ActiveBook, WordBook } from '../core/records/book';
import type { PlanWord } from '../core/records/word';
import { builtInBook, builtInEntries, builtInNames, builtInWord } from '../dictionary/builtInBook';
import type { StarterGuestBook } from '../dictionary/wordBook';
import { hasStarterBook, languageCodeOf } from './starterLanguage';
import { starterGuestProgress } from './starterProgress';
import { isStarterWordMastered } from './starterSchedule';

/** The built-in book of a language. Only the running edition's is ever there. */
export function starterCatalogForLanguage(language: string): StarterGuestBook | undefined {
  const isOwn = languageCodeOf(language) === getLearningLanguage();
  return (isOwn && hasStarterBook(language) && builtInBook()) || undefined;
}

/** Whether the running edition has a built-in book, which guests then study. */
export const isKoreanGuestBook = (): boolean =>
  starterCatalogForLanguage(getLearningLanguage()) !== undefined;

export const isKoreanStarterBook = (bookId: string, language: string = getLearningLanguage()): boolean =>
  bookId !== '' && starterCatalogForLanguage(language)?.bookId === bookId;

/** The running edition's book; ask `isKoreanGuestBook` first. */
export function koreanStarterBook(): StarterGuestBook {
  const book = starterCatalogForLanguage(getLearningLanguage());
  if (!book) throw new Error('This edition has no built-in book');
  return book;
}

/** Its words in book order, once `loadBuiltInBook` has finished. */
export const koreanStarterWords = (): PlanWord[] => builtInEntries().map(builtInWord);

function counts() {
  const progress = starterGuestProgress();
  const learned = builtInNames().flatMap(([id]) => progress[id] ?? []);
  return { learned: learned.length, mastered: learned.filter(isStarterWordMastered).length };
}

/** The book as the catalogue lists it, with the guest's progress. */
export function starterGuestBook(): WordBook {
  const book = koreanStarterBook();
  const { learned, mastered } = counts();
  return {
    id: book.bookId,
    name: book.name,
    totalWords: book.wordCount,
    learnedWords: learned,
    masteredWords: mastered,
    description: book.description,
    keywords: [],
  };
}

/** The book as the one that a guest studies. */
export function starterGuestActiveBook(): ActiveBook {
  const book = koreanStarterBook();
  const { bookId, languageCode, name, wordCount } = book;
  return {
    userId: '',
    languageCode,
    bookType: 'system',
    bookId,
    bookInfo: { id: bookId, courseId: bookId, name, wordCount, masteredCount: counts().mastered },
    updatedAt: `${book.contentVersion.split('.')[0]}T00:00:00Z`,
  };
}
