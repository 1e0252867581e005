import type { DailyPlanWord } from '../../core/records/study';
import type { ClassroomWord } from '../../core/records/word';
import { readJson, writeJson } from '../../core/storage/storedJson';
import { getStudyDayString } from '../../core/time/studyClock';
import { meaningsOf } from '../forms/meaningsOf';

/** A word that was studied today, short enough to be kept for the radio. */
export interface TodayStudyWord {
  id: string;
  term: string;
  reading: string;
  meaning: string;
  example?: string;
  exampleTranslation?: string;
  [more: string]: unknown;
}

const storageKey = (userId: string, bookId: string, studyDay: string) =>
  `study-extra-batch:v1:${userId}:${bookId}:${studyDay}`;

const isStudyWord = (word: TodayStudyWord | null) =>
  [word?.id, word?.term, word?.reading, word?.meaning].every((text) => typeof text === 'string');

export function readExtraStudyBatch(
  userId: string,
  bookId: string,
  studyDay = getStudyDayString(),
): TodayStudyWord[] | null {
  const stored = readJson(storageKey(userId, bookId, studyDay));
  return Array.isArray(stored) && stored.length > 0 && stored.every(isStudyWord) ? stored : null;
}

/** One entry a word: it keeps its first place and takes the latest content. */
export const mergeStudyWords = (earlier: TodayStudyWord[], later: TodayStudyWord[]): TodayStudyWord[] => [
  ...new Map([...earlier, ...later].map((word) => [word.id, word])).values(),
];

export function rememberTodayStudyWords(
  userId: string,
  bookId: string,
  words: TodayStudyWord[],
  studyDay = getStudyDayString(),
): TodayStudyWord[] {
  const merged = mergeStudyWords(readExtraStudyBatch(userId, bookId, studyDay) ?? [], words);
  if (userId && bookId && merged.length > 0) writeJson(storageKey(userId, bookId, studyDay), merged);
  return merged;
}

/** Adds a batch beyond the plan to today's words. */
export function publishExtraStudyBatch(userId: string, bookId: string, words: ClassroomWord[]): void {
  if (!userId || !bookId || words.length === 0) return;
  const studied = words.map((word) => {
    const example = word.classes.flatMap((sense) => sense.examples).find(({ jp }) => jp);
    return {
      id: word.id,
      term: word.word,
      reading: word.reading ?? '',
      meaning: word.translation,
      example: example?.jp,
      exampleTranslation: example?.cn,
    };
  });
  rememberTodayStudyWords(userId, bookId, studied);
}

/** Adds the words of a plan day to the words of that day. */
export function rememberStudyPlanBatch(
  userId: string,
  bookId: string,
  words: DailyPlanWord[],
  planDay?: string,
): TodayStudyWord[] {
  const studied = words.map((word) => {
    const senses = word.classes ?? [];
    const shown = senses.find(({ example }) => example);
    return {
      id: word.wordId,
      term: word.word,
      reading: word.reading ?? '',
      meaning: meaningsOf(senses),
      example: shown?.example,
      exampleTranslation: shown?.exampleCn,
    };
  });
  return rememberTodayStudyWords(userId, bookId, studied, planDay || undefined);
}
