import { getAppConfig } from '../../core/edition';
import type { PracticeWord } from '../../core/records/practice';
import type { ClassroomWord } from '../../core/records/word';
import { DAY } from '../../core/time/dates';
import { getStudyDayString } from '../../core/time/studyClock';
import { loadBuiltInWords, preloadGuestContent } from '../../dictionary/builtInBook';
import { hasStarterBook } from '../../guest/starterLanguage';
import { type ChosenWord, chooseStarterWords, starterWordsDone } from '../../guest/starterProgress';
import { GUEST_HANDWRITING_WORD_LIMIT } from '../../guest/wordsADay';
import { guestWordDetail, guestWordIds } from '../forms/guestWords';
import { toPracticeWord } from '../forms/toPracticeWord';

const FIRST_DAY = Date.UTC(2020, 0, 1);

export function guestPreviewDayIndex(studyDay: string): number {
  const [year, month, day] = studyDay.split('-').map(Number);
  if (!year || !month || !day) return 0;
  return Math.max(0, Math.floor((Date.UTC(year, month - 1, day) - FIRST_DAY) / DAY));
}

/** Where the day's words begin. Each day shows the next part of the list; after the last one it starts again. */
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
export function chooseGuestWords(
  studyDay = getStudyDayString(),
  edition: string = getAppConfig().variant,
): ChosenWord[] {
  if (hasStarterBook(edition)) return chooseStarterWords();
  const ids = guestWordIds(edition);
  const start = guestPreviewWindowStart(studyDay, ids.length);
  return Array.from(
    { length: GUEST_HANDWRITING_WORD_LIMIT },
    (_, i) => ids[(start + i) % ids.length],
  ).flatMap((id) => (id === undefined ? [] : { id, learningType: 'new' }));
}

/** All words of a guest's day, done or not: those to listen to and to play with. */
const dayWordIds = (): string[] => [
  ...new Set([...starterWordsDone(), ...chooseGuestWords().map(({ id }) => id)]),
];

/** Loads what the functions below return. Screens that show these words call it while their code is loaded. */
export async function loadGuestWords(): Promise<void> {
  await preloadGuestContent();
  await loadBuiltInWords(dayWordIds());
}

/** What a guest studies today, once it is loaded. */
export const guestPreviewWords = (...day: Parameters<typeof chooseGuestWords>): ClassroomWord[] =>
  chooseGuestWords(...day).flatMap(({ id, learningType }) => {
    const word = guestWordDetail(id);
    return word ? { ...word, learningType } : [];
  });

/** The same, including words that are done already. */
export const guestDayWords = (): ClassroomWord[] => dayWordIds().flatMap((id) => guestWordDetail(id) ?? []);

/** The words of the day as the games take them. */
export const guestPracticeWords = (): PracticeWord[] => guestDayWords().map(toPracticeWord);
