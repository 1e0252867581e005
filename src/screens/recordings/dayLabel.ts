import { dayDiffFromToday, getLocalDateString } from '../../core/time/dates';
import type { Translate } from '../../i18n/uiLocale';

/** The day of a take as people say it; older days without their year. */
export function dayLabel(time: string, t: Translate, locale: string): string {
  const date = new Date(time);
  const days = dayDiffFromToday(getLocalDateString(date));
  if (days === 0) return t('recording.today');
  if (days === -1) return t('recording.yesterday');
  if (locale.startsWith('zh')) return `${date.getMonth() + 1}月${date.getDate()}日`;
  return date.toLocaleDateString(locale, { month: 'short', day: 'numeric' });
}

export const clockTime = (time: string): string => {
  const date = new Date(time);
  return [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
};
