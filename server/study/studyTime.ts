import type { LanguageCode } from '../../src/core/language';
import { dayOf } from '../clock';
import { collection } from '../records';

interface StudySession {
  language: LanguageCode;
  module: string;
  startedAt: number;
  seenAt: number;
  ended?: true;
}

export const studySessions = (userId: string) => collection<StudySession>(`study-time/${userId}`);

/** How long somebody has studied between two moments; of a session that was running then, only the part between. */
export const secondsBetween = (
  userId: string,
  language: LanguageCode,
  since: number,
  until: number,
): number =>
  studySessions(userId)
    .values()
    .filter((session) => session.language === language && session.seenAt > since && session.startedAt < until)
    .reduce(
      (sum, { startedAt, seenAt }) =>
        sum + Math.round((Math.min(seenAt, until) - Math.max(startedAt, since)) / 1000),
      0,
    );

/** Sessions count for the day on which they began. */
export function secondsByDay(
  userId: string,
  language: LanguageCode,
  isCounted = (_module: string) => true,
): Map<string, number> {
  const days = new Map<string, number>();
  for (const session of studySessions(userId).values()) {
    if (session.language !== language || !isCounted(session.module)) continue;
    const day = dayOf(session.startedAt);
    days.set(day, (days.get(day) ?? 0) + Math.round((session.seenAt - session.startedAt) / 1000));
  }
  return days;
}

export const totalSeconds = (userId: string, language: LanguageCode): number =>
  secondsBetween(userId, language, 0, Number.POSITIVE_INFINITY);
