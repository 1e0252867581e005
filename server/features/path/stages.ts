import type { LanguageCode } from '../../../src/core/language';
import { multilingualLessons } from '../../../src/courses/academyLessons';
import { getStarterCourse, loadStarterCourse } from '../../../src/courses/starter/course';
import { deriveCourseUnits } from '../../../src/courses/starter/courseUnits';
import { booksOf } from '../../content/books';
import { examLibrary } from '../../content/examPapers';
import { chaptersOf, grammarLibrary } from '../../content/grammarLibrary';
import { finishedPapers } from '../../study/examAttempts';
import { LANGUAGES } from '../../study/figures';
import { finishedLessons } from '../../study/finishedLessons';
import { learnerWords } from '../../study/learnerWords';

export interface Stage {
  id: 'starter' | 'vocabulary-core' | 'grammar-core' | 'exam-core';
  done: number;
  total: number;
}

/** So many papers or lessons are asked for, or all where a language has fewer. */
const EXAMS = 5;
/** The share of a stage that completes it, so that its last lessons hold nobody up. */
const ENOUGH = 0.8;

export const isComplete = ({ done, total }: Stage): boolean => total > 0 && done >= total * ENOUGH;
/** Progress towards completing a stage, from 0 to 1. */
export const shareOf = ({ done, total }: Stage): number =>
  total > 0 ? Math.min(1, done / (total * ENOUGH)) : 0;

// Read at the start: once it runs, the server fetches no more code.
await Promise.all(LANGUAGES.map(loadStarterCourse));

/**
 * The starter lessons that are asked for. Units open one after the other, so that whatever is unfinished before the last
 * unit reached was skipped by the learner's level: nobody has to make up for what they knew already.
 */
function starterLessons(language: LanguageCode, finished: ReadonlyMap<string, number>): string[] {
  const course = getStarterCourse(language);
  if (!course) return multilingualLessons(language, 'starter').map(({ id }) => id);
  const units = deriveCourseUnits(course).map(({ lessons }) => lessons.map(({ id }) => id));
  const isFinished = (id: string) => finished.has(id);
  const reached = units.findLastIndex((ids) => ids.some(isFinished));
  return units.flatMap((ids, i) => (i < reached ? ids.filter(isFinished) : ids));
}

/** What leads from the first letter to an exam, and how far the learner has come in it. */
export async function stagesOf(userId: string, language: LanguageCode): Promise<Stage[]> {
  const finished = finishedLessons(userId, language);
  // A word taken out of study before it was learned is no progress, unless it was known already.
  const learned = learnerWords(userId, language)
    .values()
    .filter(({ memory, mark }) => memory || mark === 'permanent');
  const starter = starterLessons(language, finished);
  const chapters = chaptersOf(await grammarLibrary(language, 'zh-CN')).map(({ id }) => id);
  const exams = [...examLibrary(language).papers, ...multilingualLessons(language, 'exam')].map(
    ({ id }) => id,
  );
  const examsAsked = Math.min(EXAMS, exams.length);
  const papers = finishedPapers(userId, language);
  const doneOf = (ids: string[]) => ids.filter((id) => finished.has(id) || papers.has(id)).length;
  return [
    { id: 'starter', done: doneOf(starter), total: starter.length },
    // The stage asks for as many words as the first book has; they may come from any book.
    { id: 'vocabulary-core', done: learned.length, total: booksOf(language)[0]?.words.size ?? 0 },
    { id: 'grammar-core', done: doneOf(chapters), total: chapters.length },
    { id: 'exam-core', done: Math.min(examsAsked, doneOf(exams)), total: examsAsked },
  ];
}
