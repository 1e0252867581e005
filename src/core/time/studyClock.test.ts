import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../storage/storage';
import { dayDiffFromToday, formatLongDate, getLocalDateString } from './dates';
import {
  getStudyDayString,
  onStudyClockChange,
  studyDayAt,
  studyTomorrowTimestamp,
  studyWeekDates,
  syncStudyClock,
} from './studyClock';

const EVENING = '2025-03-06T16:30:00Z';
const clock = { serverTime: EVENING, utcOffsetMinutes: 480 };

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse(EVENING) });
  storage.clear();
});
afterEach(() => vi.useRealTimers());

test('the study day is the device’s date until the server has told its own', () => {
  expect(getStudyDayString()).toBe(getLocalDateString());
  syncStudyClock(clock);
  expect(getStudyDayString()).toBe('2025-03-07');
  expect(new Date(studyTomorrowTimestamp()).toISOString()).toBe('2025-03-07T16:00:00.000Z');
  storage.clearUserScoped();
  expect(getStudyDayString()).toBe(getLocalDateString());
});

test.each([
  ['America/New_York', '2025-03-06'],
  ['Local', '2025-03-07'],
  ['Mars/Olympus', '2025-03-07'],
])('the zone %s gives %s', (timeZone, day) => {
  const now = Date.now();
  expect(studyDayAt({ ...clock, timeZone, receivedAt: now }, now)).toBe(day);
});

test('a day on which the clocks change ends at its own midnight', () => {
  vi.setSystemTime('2025-03-09T06:00:00Z');
  syncStudyClock({
    serverTime: '2025-03-09T06:00:00Z',
    utcOffsetMinutes: -300,
    timeZone: 'America/New_York',
  });
  expect(new Date(studyTomorrowTimestamp()).toISOString()).toBe('2025-03-10T04:00:00.000Z');
});

test('only a valid and later clock replaces the known one', () => {
  const woken = vi.fn();
  const stop = onStudyClockChange(woken);
  syncStudyClock(clock);
  for (const refused of [
    null,
    clock,
    { serverTime: '2025-03-08T00:00:00Z', utcOffsetMinutes: 841 },
    { serverTime: '2025-03-08T00:00:00Z', utcOffsetMinutes: Number.NaN },
    { serverTime: 'soon', utcOffsetMinutes: 480 },
  ]) {
    syncStudyClock(refused);
  }
  expect(woken).toHaveBeenCalledTimes(1);
  syncStudyClock({ serverTime: '2025-03-08T00:00:00Z', utcOffsetMinutes: 840 });
  expect(woken).toHaveBeenCalledTimes(2);
  stop();
});

test('weeks run from Monday to Sunday, days are counted by the calendar', () => {
  const week = studyWeekDates('2025-03-09');
  expect([week[0], week[6], week.length]).toEqual(['2025-03-03', '2025-03-09', 7]);
  expect(studyWeekDates('2025-03-03')).toEqual(week);
  expect(dayDiffFromToday('2025-03-31', '2025-03-29')).toBe(2);
  expect(dayDiffFromToday('2025-03-28', '2025-03-29')).toBe(-1);
  expect(formatLongDate(new Date(2025, 2, 7), 'zh-TW')).toBe('2025年3月7日');
  expect(formatLongDate(new Date(2025, 2, 7), 'en')).toBe('March 7, 2025');
});
