import type { StudyClock } from '../records/study';
import { readJson, writeJson } from '../storage/storedJson';
import { addDays, DAY, getLocalDateString, nextLocalMidnight } from './dates';

const STORAGE_KEY = 'study-server-clock-v1';
const MAX_OFFSET_MINUTES = 840;
const HOUR = 3_600_000;

/** The server's clock, and the device's time when it arrived. */
interface StoredStudyClock extends StudyClock {
  receivedAt: number;
}

const watchers = new Set<() => void>();

const isClock = (value: StudyClock | null | undefined): value is StudyClock =>
  !!value &&
  Number.isFinite(Date.parse(value.serverTime)) &&
  Number.isFinite(value.utcOffsetMinutes) &&
  Math.abs(value.utcOffsetMinutes) <= MAX_OFFSET_MINUTES;

/** Read each time, because signing out removes the entry and the local date then counts at once. */
function storedClock(): StoredStudyClock | null {
  const stored = readJson(STORAGE_KEY) as StoredStudyClock | null;
  return isClock(stored) && Number.isFinite(stored.receivedAt) ? stored : null;
}

let isTold = false;

/**
 * Whether the server has told the day since the app was started. Until then the device's clock counts, even a wrong
 * one.
 */
export const isStudyDayTold = (): boolean => isTold;

/** Takes over the clock that came with a study answer, unless a later one is known. */
export function syncStudyClock(clock: StudyClock | null | undefined): void {
  if (!isClock(clock)) return;
  const known = storedClock();
  if (known && Date.parse(clock.serverTime) <= Date.parse(known.serverTime)) return;
  writeJson(STORAGE_KEY, { ...clock, receivedAt: Date.now() });
  isTold = true;
  for (const wake of [...watchers]) wake();
}

export function onStudyClockChange(listener: () => void): () => void {
  watchers.add(listener);
  return () => void watchers.delete(listener);
}

const zoneFormats = new Map<string, Intl.DateTimeFormat>();

function dateInZone(timeZone: string, time: number): string {
  let format = zoneFormats.get(timeZone);
  if (!format) {
    format = new Intl.DateTimeFormat('en-US', {
      timeZone,
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
    });
    zoneFormats.set(timeZone, format);
  }
  const parts = format.formatToParts(time);
  return ['year', 'month', 'day'].map((type) => parts.find((part) => part.type === type)?.value).join('-');
}

const utcDate = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The study day to which an instant belongs: the server's calendar once it is known, else the device's. */
export function studyDayAt(clock: StoredStudyClock | null | undefined, ms: number): string {
  if (!clock) return getLocalDateString(new Date(ms));
  const serverNow = Date.parse(clock.serverTime) + (ms - clock.receivedAt);
  if (clock.timeZone && clock.timeZone !== 'Local') {
    try {
      return dateInZone(clock.timeZone, serverNow);
    } catch {
      // This device does not know the time zone; today's offset will do.
    }
  }
  return utcDate(serverNow + clock.utcOffsetMinutes * 60_000);
}

export const getStudyDayString = (date = new Date()): string => studyDayAt(storedClock(), date.getTime());

/** The first millisecond of the next study day. */
export function studyTomorrowTimestamp(ms = Date.now()): number {
  const clock = storedClock();
  if (!clock) return nextLocalMidnight(ms);
  // Searched step by step, because a day on which the clocks change has another length.
  const today = studyDayAt(clock, ms);
  let before = ms;
  let tomorrow = ms + DAY + 2 * HOUR;
  while (tomorrow - before > 1) {
    const middle = Math.floor((before + tomorrow) / 2);
    if (studyDayAt(clock, middle) === today) before = middle;
    else tomorrow = middle;
  }
  return tomorrow;
}

/** The seven days, Monday to Sunday, of the week that holds the study day. */
export function studyWeekDates(studyDay: string): string[] {
  const weekday = (new Date(studyDay).getUTCDay() + 6) % 7;
  return Array.from({ length: 7 }, (_, i) => addDays(studyDay, i - weekday));
}
