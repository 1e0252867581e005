import type { UiLocale } from '../../../core/language';
import type { Chapter } from '../../../core/records/study';

/** The lesson's number as it is said: "L07" is 7. */
export function lessonNumber({ kind, code, order }: Chapter): string | undefined {
  if (kind !== 'lesson') return undefined;
  const written = code?.trim();
  if (!written) return order === undefined ? undefined : String(order);
  const digits = /^\D*(\d+)$/.exec(written)?.[1];
  return digits === undefined ? written : String(Number(digits));
}

/** The lesson's title without its number; a Chinese interface takes the Chinese in its brackets. */
export function lessonTitle({ title }: Chapter, locale: UiLocale): string | undefined {
  if (!title?.trim()) return undefined;
  const bare = title.trim().replace(/^第\s*\d+\s*课\s*/, '');
  const chinese = locale === 'en' ? undefined : /（([^（）]+)）$/.exec(bare)?.[1];
  return chinese ?? (bare || title);
}
