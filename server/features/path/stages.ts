import type { LanguageCode } from '../../../src/core/language';
import { multilingualLessons } from '../../../src/courses/academyLessons';
import { getStarterCourse, loadStarterCourse } from '../../../src/courses/starter/course';
import { booksOf } from '../../content/books';
import { chaptersOf, grammarLibrary } from '../../content/grammarLibrary';
import { LANGUAGES } from '../../study/figures';
import { finishedLessons } from '../../study/finishedLessons';
import { learnerWords } from '../../study/learnerWords';
import { countStates } from '../../study/library';

export interface Stage {
  id: 'starter' | 'vocabulary-core' | 'grammar-core' | 'exam-core';
  done: number;
  total: number;
}

const EXAM_LESSONS = 5;
/** Of a stage, so that nobody is held up by the last lessons of it. */
const ENOUGH = 0.8;

export const isComplete = ({ done, total }: Stage): boolean => total > 0 && done >= total * ENOUGH;
/** How much of what completes it is done. */
export const shareOf = ({ done, total }: Stage): number =>
  total > 0 ? Math.min(1, done / (total * ENOUGH)) : 0;

// Read at the start: once it runs, the server fetches no more code.
await Promise.all(LANGUAGES.map(loadStarterCourse));

function starterLessons(language: LanguageCode): string[] {
  const lessons = getStarterCourse(language)?.lessons ?? multilingualLessons(language, 'starter');
  return lessons.map(({ id }) => id);
}

/** What leads from the first letter to an exam, and how far the learner has come in it. */
export async function stagesOf(userId: string, language: LanguageCode): Promise<Stage[]> {
  const finished = finishedLessons(userId, language);
  const { learned } = countStates(learnerWords(userId, language).values());
  const starter = starterLessons(language);
  const chapters = chaptersOf(await grammarLibrary(language, 'zh-CN')).map(({ id }) => id);
  const exams = multilingualLessons(language, 'exam').map(({ id }) => id);
  const doneOf = (ids: string[]) => ids.filter((id) => finished.has(id)).length;
  return [
    { id: 'starter', done: doneOf(starter), total: starter.length },
    // As many words as the first book has, from whichever book.
    { id: 'vocabulary-core', done: learned, total: booksOf(language)[0]?.words.size ?? 0 },
    { id: 'grammar-core', done: doneOf(chapters), total: chapters.length },
    { id: 'exam-core', done: Math.min(EXAM_LESSONS, doneOf(exams)), total: EXAM_LESSONS },
  ];
}
