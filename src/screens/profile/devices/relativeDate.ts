import type { UiLocale } from '../../../core/language';

const UNITS: [Intl.RelativeTimeFormatUnit, number][] = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['day', 86_400],
  ['hour', 3600],
  ['minute', 60],
  ['second', 1],
];

/** How long ago a time stamp lies, in words. */
export function relativeDate(stamp: string | null, locale: UiLocale, fallback: string): string {
  if (!stamp) return fallback;
  const time = Date.parse(stamp);
  if (Number.isNaN(time)) return stamp;
  const seconds = Math.round((time - Date.now()) / 1000);
  const [unit, size] = UNITS.find(([, length]) => length <= Math.abs(seconds)) ?? ['second', 1];
  try {
    const words = new Intl.RelativeTimeFormat(locale, { numeric: 'auto' });
    return words.format(Math.round(seconds / size), unit);
  } catch {
    return new Date(time).toLocaleString(locale);
  }
}
