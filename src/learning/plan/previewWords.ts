import { getAppConfig } from '../../core/edition';
import type { PracticeWord } from '../../core/records/practice';
import type { ClassroomWord } from '../../core/records/word';
import { DAY } from '../../core/time/dates';
import { getStudyDayString } from '../../core/time/studyClock';
import { hasStarterBook } from '../../guest/starterLanguage';
import { starterGuestBatch } from '../../guest/starterProgress';
import { GUEST_HANDWRITING_WORD_LIMIT } from '../../guest/wordsADay';
import { guestPreviewSeedsForLang } from '../forms/guestWords';
import { planWordToClassroom } from '../forms/planWordToClassroom';
import { toPracticeWord } from '../forms/toPracticeWord';

const FIRST_DAY = Date.UTC(2020, 0, 1);

export function guestPreviewDayIndex(studyDay: string): number {
  const [year, month, day] = studyDay.split('-').map(Number);
  if (!year || !month || !day) return 0;
  return Math.max(0, Math.floor((Date.UTC(year, month - 1, day) - FIRST_DAY) / DAY));
}

/** Where the day's words begin: the list is shown in windows, one after the other, then from the start. */
export function guestPreviewWindowStart(
  studyDay: string,
  length: number,
  size = GUEST_HANDWRITING_WORD_LIMIT,
): number {
  if (length <= 0 || size <= 0) return 0;
  const windows = Math.max(1, Math.floor(length / size));
  return (guestPreviewDayIndex(studyDay) % windows) * size;
}

/** What a guest studies today: the reviews and new words of the built-in book, or five words of a short list. */
export function guestPreviewWords(
  studyDay = getStudyDayString(),
  edition: string = getAppConfig().variant,
): ClassroomWord[] {
  if (hasStarterBook(edition)) return starterGuestBatch().map(planWordToClassroom);
  const words = guestPreviewSeedsForLang(edition);
  const start = guestPreviewWindowStart(studyDay, words.length);
  return Array.from(
    { length: GUEST_HANDWRITING_WORD_LIMIT },
    (_, i) => words[(start + i) % words.length],
  ).filter((word) => word !== undefined);
}

/** Today's words as the games take them. */
export const guestPracticeWords = (): PracticeWord[] => guestPreviewWords().map(toPracticeWord);
