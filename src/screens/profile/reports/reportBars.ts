import type { DailyStat } from '../../../core/records/progress';
import { addDays } from '../../../core/time/dates';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import type { ReportPeriod } from './useReportSummary';

export interface ReportBar {
  /** The day, or the month. */
  key: string;
  value: number;
  label: string;
}

const WEEKDAYS: MessageKey[] = [
  'profile.weekdaySun',
  'profile.weekdayMon',
  'profile.weekdayTue',
  'profile.weekdayWed',
  'profile.weekdayThu',
  'profile.weekdayFri',
  'profile.weekdaySat',
];
/** The days of a month that have room for a label. */
const LABELLED = [0, 7, 14, 21, 29];

const dayOf = (text: string) => text.slice(0, 10);

/** A bar for each day up to today, or for each month of this year. */
export function reportBars(
  period: ReportPeriod,
  days: DailyStat[],
  today: string,
  t: Translate,
): ReportBar[] {
  const totals = new Map(days.map(({ date, totalWords }) => [dayOf(date), totalWords]));
  if (period === 'year') {
    return Array.from({ length: 12 }, (_, i) => {
      const key = `${today.slice(0, 4)}-${String(i + 1).padStart(2, '0')}`;
      const ofMonth = key > today.slice(0, 7) ? [] : [...totals].filter(([day]) => day.startsWith(key));
      return { key, value: ofMonth.reduce((sum, [, words]) => sum + words, 0), label: String(i + 1) };
    });
  }
  const length = period === 'week' ? 7 : 30;
  return Array.from({ length }, (_, i) => {
    const key = addDays(today, i - length + 1);
    const weekday = WEEKDAYS[new Date(`${key}T12:00:00`).getDay()] ?? 'profile.weekdaySun';
    const ofMonth = LABELLED.includes(i) ? String(Number(key.slice(8))) : '';
    return { key, value: totals.get(key) ?? 0, label: period === 'week' ? t(weekday) : ofMonth };
  });
}

/** The bar that the learner tapped, else the last one with any study. */
export const selectedBar = (bars: ReportBar[], tapped: string | undefined): string | undefined =>
  (bars.find(({ key }) => key === tapped) ?? bars.findLast(({ value }) => value > 0) ?? bars.at(-1))?.key;
