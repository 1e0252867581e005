import { randomUUID } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import { dayOf } from '../clock';
import { save } from '../records';
import { actOnce } from './actions';
import { type LearnerWord, learnerWords } from './learnerWords';
import { continued, type FormerMemory, type Rating, rate } from './memory';
import { forgetPlan } from './planDay';
import { settingsOf } from './settings';

interface Practice {
  userId: string;
  language: LanguageCode;
  wordId: string;
  rating: Rating;
  /** The book, or the exercise. */
  source: string;
  actionId?: string;
  byHand?: boolean;
  fromMemory?: boolean;
  /** The learner was asked because the word had no answer today. */
  isFirst?: boolean;
  now: number;
}

/** A word that was not known goes into the wrong-answer book, and stays in its history for good. */
export function withMistake(word: LearnerWord, rating: 0 | 1, module: string, now: number): LearnerWord {
  const mistake = { id: randomUUID(), errorAt: new Date(now).toISOString(), module };
  return { ...word, mistakes: [...(word.mistakes ?? []), mistake], consolidated: false, lastMiss: rating };
}

export const WRONG_ANSWERS = 'wrong-answers';

/** Known again on a later day, or in practice of the wrong answers: a second try within the same test does not do. */
function consolidate(word: LearnerWord, source: string, day: string): LearnerWord {
  const last = word.mistakes?.at(-1);
  const counts = last && (source === WRONG_ANSWERS || dayOf(Date.parse(last.errorAt)) !== day);
  return counts ? { ...word, consolidated: true } : word;
}

interface Brought extends Pick<Practice, 'userId' | 'language' | 'wordId'> {
  bookId: string;
  /** Missing when the word was never answered, only marked. */
  former?: FormerMemory;
  /** The learner has said that the word is known. */
  isMarked: boolean;
  now: number;
}

/**
 * A word that a guest knew before having an account. It is no study of this account, and a word that the account knows
 * itself stays as it is.
 */
export function bringWord({ userId, language, wordId, bookId, former, isMarked, now }: Brought): void {
  const words = learnerWords(userId, language);
  const word = words.get(wordId) ?? {};
  if (word.memory || word.mark) return;
  const today = dayOf(now);
  const memory = former && continued(former, today, settingsOf(userId));
  const brought: LearnerWord = { ...word, memory, mark: isMarked ? 'permanent' : undefined };
  const { rating = 2, reviewedOn = today } = memory ?? {};
  const filed = rating === 2 ? brought : withMistake(brought, rating, 'classroom', Date.parse(reviewedOn));
  // Today's new words may have been chosen before it came.
  save(words.put(wordId, filed), forgetPlan(userId, bookId, today));
}

/** One rating of one word, wherever it was given. */
export function practise(practice: Practice): void {
  const { userId, language, wordId, rating, source, actionId, byHand, fromMemory, isFirst, now } = practice;
  const words = learnerWords(userId, language);
  const word = words.get(wordId) ?? {};
  const day = dayOf(now);
  const action = { source, language, wordId, rating, day, isNew: !word.memory, at: now, byHand, fromMemory };
  actOnce(userId, actionId, action, () => {
    // The word was open on two devices: the first answer counts for the day.
    if (isFirst && word.memory?.reviewedOn === day) return null;
    const rated = { ...word, memory: rate(word.memory, rating, day, now, settingsOf(userId)) };
    const filed =
      rating === 2 ? consolidate(rated, source, day) : withMistake(rated, rating, 'classroom', now);
    return [words.put(wordId, filed)];
  });
}
