import type { LibraryState } from '../../src/core/records/library';
import type { DailyPlanWord } from '../../src/core/records/study';
import { LONGEST_REVIEW_INTERVAL } from '../../src/core/reviewIntervals';
import { addDays } from '../../src/core/time/dates';
import { daysBetween } from '../clock';

/** 0 again, 1 hard, 2 good. */
export type Rating = 0 | 1 | 2;

/** How a word is remembered: from its first rating on, until its book is reset. */
export interface Memory {
  rating: Rating;
  /** Days from the last review to the next. */
  interval: number;
  /** Study days in a row on which the word was known. */
  streak: number;
  reviews: number;
  correct: number;
  learnedOn: string;
  reviewedOn: string;
  reviewedAt: string;
  due: string;
}

/** Days until the next review. */
interface Intervals {
  intervalForgot: number;
  intervalHard: number;
  intervalGood: number;
}

const GROWTH = 2.5;

function firstInterval(rating: Rating, intervals: Intervals): number {
  const { intervalForgot, intervalHard, intervalGood } = intervals;
  const wanted = [intervalForgot, intervalHard, intervalGood][rating] ?? 1;
  return Math.min(LONGEST_REVIEW_INTERVAL, Math.max(1, wanted));
}

/**
 * Only days that have really passed prove how long a word is remembered: practised before its time, it keeps its
 * interval and gains nothing.
 */
function nextInterval(old: Memory | undefined, rating: Rating, today: string, intervals: Intervals): number {
  const first = firstInterval(rating, intervals);
  if (rating !== 2 || !old?.streak) return first;
  const grown = Math.floor(daysBetween(old.reviewedOn, today) * GROWTH);
  return Math.min(LONGEST_REVIEW_INTERVAL, Math.max(first, old.interval, grown));
}

/** A second rating on the same day may bring the next review forward, never put it off. */
function rateAgain(old: Memory, rating: Rating, time: number, intervals: Intervals): Memory {
  const interval = rating === 2 ? old.interval : Math.min(old.interval, firstInterval(rating, intervals));
  const due = addDays(old.reviewedOn, interval);
  return {
    ...old,
    rating,
    interval,
    streak: rating === 0 ? 0 : old.streak,
    reviewedAt: new Date(time).toISOString(),
    due: daysBetween(old.due, due) > 0 ? old.due : due,
  };
}

export function rate(
  old: Memory | undefined,
  rating: Rating,
  today: string,
  time: number,
  intervals: Intervals,
): Memory {
  if (old?.reviewedOn === today) return rateAgain(old, rating, time, intervals);
  const interval = nextInterval(old, rating, today, intervals);
  return {
    rating,
    interval,
    streak: rating === 0 ? 0 : (old?.streak ?? 0) + (rating === 2 ? 1 : 0),
    reviews: (old?.reviews ?? 0) + 1,
    correct: (old?.correct ?? 0) + (rating === 2 ? 1 : 0),
    learnedOn: old?.learnedOn ?? today,
    reviewedOn: today,
    reviewedAt: new Date(time).toISOString(),
    due: addDays(today, interval),
  };
}

/** What somebody knew of a word before there was an account. */
export interface FormerMemory {
  rating: Rating;
  /** The study day of the last answer. */
  answeredOn: string;
  learnedOn?: string;
  dueOn?: string;
  interval?: number;
}

const between = (least: string, day: string, most: string): string =>
  day < least ? least : day > most ? most : day;

/** Continues a schedule from elsewhere, limited to what this one could have reached. */
export function continued(former: FormerMemory, today: string, intervals: Intervals): Memory {
  // The clock of a device may be ahead.
  const answeredOn = between('', former.answeredOn, today);
  const { rating, learnedOn = answeredOn } = former;
  const first = rate(undefined, rating, answeredOn, Date.parse(answeredOn), intervals);
  const interval = Math.min(LONGEST_REVIEW_INTERVAL, Math.max(1, former.interval ?? first.interval));
  const latest = addDays(answeredOn, interval);
  return {
    ...first,
    interval,
    learnedOn: between('', learnedOn, answeredOn),
    due: between(addDays(answeredOn, 1), former.dueOn ?? latest, latest),
  };
}

export const planStatus = (memory?: Memory): DailyPlanWord['status'] =>
  memory ? (['forgotten', 'learning', 'remembered'] as const)[memory.rating] : 'new';

export const memoryState = ({ rating }: Memory): LibraryState =>
  (['forgotten', 'fuzzy', 'mastered'] as const)[rating];

/** 0 to 5; a word that was known the last time has 3 or more. */
export const strength = ({ rating, streak }: Memory): number =>
  rating === 2 ? Math.min(5, 2 + Math.max(1, streak)) : rating + 1;
