import type { LanguageCode } from '../../src/core/language';
import { collection } from '../records';

interface StudySession {
  language: LanguageCode;
  module: string;
  startedAt: number;
  seenAt: number;
  ended?: true;
}

export const studySessions = (userId: string) => collection<StudySession>(`study-time/${userId}`);

export const totalSeconds = (userId: string, language: LanguageCode): number =>
  studySessions(userId)
    .all()
    .filter(([, session]) => session.language === language)
    .reduce((sum, [, { startedAt, seenAt }]) => sum + Math.round((seenAt - startedAt) / 1000), 0);
