import { addDays, localDateKey } from '../../../core/time/dates';

/** A day counts for the streak after this much listening. */
const CHECK_IN_SECONDS = 600;
export const CHECK_IN_MINUTES = CHECK_IN_SECONDS / 60;
export const WEEKLY_GOALS = [30, 60, 90, 120] as const;
export const DEFAULT_GOAL = 60;

export interface RadioListeningStats {
  /** Monday first. */
  week: { date: string; minutes: number }[];
  total: number;
  streak: number;
  today: number;
}

export function listeningStats(seconds: Record<string, number>, now = new Date()): RadioListeningStats {
  const today = localDateKey(now);
  const heardOn = (date: string) => seconds[date] ?? 0;
  const minutesOn = (date: string) => Math.floor(heardOn(date) / 60);
  const monday = addDays(today, -((now.getDay() + 6) % 7));
  const week = Array.from({ length: 7 }, (_, i) => {
    const date = addDays(monday, i);
    return { date, minutes: minutesOn(date) };
  });
  // Today does not break the streak while it is not over.
  let day = heardOn(today) < CHECK_IN_SECONDS ? addDays(today, -1) : today;
  let streak = 0;
  while (heardOn(day) >= CHECK_IN_SECONDS) {
    streak += 1;
    day = addDays(day, -1);
  }
  const total = week.reduce((sum, { minutes }) => sum + minutes, 0);
  return { week, total, streak, today: minutesOn(today) };
}
