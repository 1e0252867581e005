import type { MessageKey } from '../../../i18n/messages';

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

/** A plan day as this device's calendar has it. */
export function planDate(day: string): Date | undefined {
  const date = new Date(`${day}T00:00:00`);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

const nameOf = (day: string) => WEEKDAYS[planDate(day)?.getDay() ?? -1];

export function weekdayKey(day: string): MessageKey | undefined {
  const name = nameOf(day);
  return name && `study.weekday${name}`;
}

export function longWeekdayKey(day: string): MessageKey | undefined {
  const name = nameOf(day);
  return name && `study.weekday${name}Long`;
}
