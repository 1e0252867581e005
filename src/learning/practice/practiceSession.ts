import type { LanguageCode } from '../../core/language';
import { useLearner } from '../../core/learner';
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

export const isWrongRound = (session: PracticeSession | null): boolean => session?.source === 'wrong_answers';

export function practiceSession(
  words: ClassroomWord[],
  bookId: string | undefined,
  source: string | undefined,
  languageCode: LanguageCode,
  scope?: WordPracticeSource,
): PracticeSession {
  const roundId = `wrong-${Date.now()}-${Math.random().toString(36).slice(2)}`;
  return { bookId, source, languageCode, scope, roundId, words: words.map(toPracticeWord) };
}

let waiting: { session: PracticeSession; learner: string } | null = null;

/** The id of whoever studies now; a guest has none, even while signing in. */
const learnerNow = (): string => {
  const { status, user } = useLearner.getState();
  return status === 'guest' ? '' : (user?.id ?? '');
};

/** Hands words to the game that opens next, in place of what nobody has taken. */
export function setPracticeSession(...list: Parameters<typeof practiceSession>): void {
  waiting = { session: practiceSession(...list), learner: learnerNow() };
}

/** The session that waits for this learner; those of others are ignored. */
export const peekPracticeSession = (): PracticeSession | null =>
  waiting?.learner === learnerNow() ? waiting.session : null;

export function clearPracticeSession(): void {
  waiting = null;
}

export function takePracticeSession(): PracticeSession | null {
  const session = peekPracticeSession();
  waiting = null;
  return session;
}
