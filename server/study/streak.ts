import type { Streak } from '../../src/core/records/progress';
import { addDays } from '../../src/core/time/dates';
import { dayOf } from '../clock';
import { collection } from '../records';
import { allActions } from './actions';
import { LANGUAGES } from './figures';
import { finishedLessons } from './finishedLessons';
import { allGameRounds } from './gameRounds';

export const checkIns = (userId: string) => collection<{ at: number }>(`check-ins/${userId}`);

/** Whoever answers a word, plays, finishes a lesson or just looks in has been there on that day. */
function daysOfLearning(userId: string): Set<string> {
  const lessons = LANGUAGES.flatMap((language) => [...finishedLessons(userId, language).values()]);
  return new Set([
    ...checkIns(userId)
      .all()
      .map(([day]) => day),
    ...allActions(userId).map(({ day }) => day),
    ...allGameRounds(userId).map(({ day }) => day),
    ...lessons.map(dayOf),
  ]);
}

/** Days in a row, over all editions; today's may still come. */
export function streakOf(userId: string, today: string): Required<Streak> & { longest: number } {
  const days = daysOfLearning(userId);
  let day = days.has(today) ? today : addDays(today, -1);
  let streakDays = 0;
  for (; days.has(day); day = addDays(day, -1)) streakDays += 1;

  let longest = 0;
  let run = 0;
  for (const each of [...days].sort()) {
    run = days.has(addDays(each, -1)) ? run + 1 : 1;
    longest = Math.max(longest, run);
  }
  return { streakDays, totalLoginDays: days.size, longest };
}
