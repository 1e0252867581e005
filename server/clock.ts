import type { StudyClock } from '../src/core/records/study';
import { getLocalDateString } from '../src/core/time/dates';

const HOUR = 3_600_000;

/** Set by test switches only: by how much the time of one learner, or of everybody (""), was moved. */
const moved = new Map<string, number>();

export const moveClock = (userId: string, by: number): void => void moved.set(userId, by);

export const now = (userId = ''): number => Date.now() + (moved.get(userId) ?? moved.get('') ?? 0);

/** The study day turns at midnight of the zone that this machine lives in. */
export const dayOf = (time: number): string => getLocalDateString(new Date(time));

export const addDays = (day: string, days: number): string =>
  new Date(Date.parse(`${day}T12:00:00Z`) + days * 24 * HOUR).toISOString().slice(0, 10);

export const studyClock = (time: number): StudyClock => ({
  serverTime: new Date(time).toISOString(),
  utcOffsetMinutes: -new Date(time).getTimezoneOffset(),
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
});
