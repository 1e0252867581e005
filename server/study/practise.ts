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

/** The wrong-answer book after an answer. */
const withAnswer = (word: LearnerWord, rating: Rating, source: string, time: number): LearnerWord =>
  rating === 2 ? consolidate(word, source, dayOf(time)) : withMistake(word, rating, 'classroom', time);

interface Brought extends Pick<Practice, 'userId' | 'language' | 'wordId'> {
  bookId: string;
  /** Missing when the word was never answered, only marked. */
  former?: FormerMemory;
  /** The learner has said that the word is known. */
  isMarked: boolean;
  now: number;
}

/** Memory and mark in one text: whatever the account does with the word changes it. */
const knownAs = ({ memory, mark }: LearnerWord): string | undefined =>
  memory || mark ? [memory?.reviewedAt, memory?.rating, memory?.due, mark].join() : undefined;

/**
 * A word that a guest knew before having an account. It is no study of this account. If the guest goes on after a
 * sign-in that was cut off, the word comes again; one that the account has studied or marked itself stays as it is.
 */
export function bringWord({ userId, language, wordId, bookId, former, isMarked, now }: Brought): void {
  const words = learnerWords(userId, language);
  const word = words.get(wordId) ?? {};
  if (word.brought !== knownAs(word)) return;
  const today = dayOf(now);
  const memory = former ? continued(former, today, settingsOf(userId)) : word.memory;
  const { rating = 2, reviewedOn = today } = memory ?? {};
  const mark = isMarked ? 'permanent' : undefined;
  const brought = knownAs({ memory, mark });
  // The answer to the first time may have got lost, and another device may know less.
  if (brought === word.brought || (word.memory && reviewedOn < word.memory.reviewedOn)) return;
  const next: LearnerWord = { ...word, memory, mark, brought };
  const isAnswered = reviewedOn !== word.memory?.reviewedOn || rating !== word.memory.rating;
  const filed = isAnswered ? withAnswer(next, rating, bookId, Date.parse(reviewedOn)) : next;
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
    return [words.put(wordId, withAnswer(rated, rating, source, now))];
  });
}
