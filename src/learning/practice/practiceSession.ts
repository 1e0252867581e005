import type { LanguageCode } from '../../core/language';
import type { PracticeWord } from '../../core/records/practice';
import type { WordPracticeSource } from '../../core/records/study';
import type { ClassroomWord } from '../../core/records/word';
import { toPracticeWord } from '../forms/toPracticeWord';

/** A list of words on its way to a game. */
export interface PracticeSession {
  bookId?: string;
  /** "wrong_answers" for a round of them. */
  source?: string;
  languageCode: LanguageCode;
  scope?: WordPracticeSource;
  /** New for every session; results that are sent twice are known by it. */
  roundId: string;
  words: PracticeWord[];
}

let waiting: PracticeSession | null = null;

/** Hands words to the game that opens next, in place of what nobody has taken. */
export function setPracticeSession(
  words: ClassroomWord[],
  bookId: string | undefined,
  source: string | undefined,
  languageCode: LanguageCode,
  scope?: WordPracticeSource,
): void {
  const roundId = `wrong-${Date.now()}-${Math.random().toString(36).slice(2)}`;
  waiting = { bookId, source, languageCode, scope, roundId, words: words.map(toPracticeWord) };
}

export const peekPracticeSession = (): PracticeSession | null => waiting;

export function clearPracticeSession(): void {
  waiting = null;
}

export function takePracticeSession(): PracticeSession | null {
  const session = waiting;
  waiting = null;
  return session;
}
