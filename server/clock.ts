import type { StudyClock } from '../src/core/records/study';
import { DAY, getLocalDateString } from '../src/core/time/dates';

/** Set by test switches only: by how much the time of one learner, or of everybody (""), was moved. */
const moved = new Map<string, number>();

export const moveClock = (userId: string, by: number): void => void moved.set(userId, by);

export const now = (userId = ''): number => Date.now() + (moved.get(userId) ?? moved.get('') ?? 0);

/** The study day turns at midnight of the zone that this machine lives in. */
export const dayOf = (time: number): string => getLocalDateString(new Date(time));

export const daysBetween = (earlier: string, later: string): number =>
  Math.round((Date.parse(later) - Date.parse(earlier)) / DAY);

export const studyClock = (time: number): StudyClock => ({
  serverTime: new Date(time).toISOString(),
  utcOffsetMinutes: -new Date(time).getTimezoneOffset(),
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
});
