import { academyProgress } from '../../../core/academyProgress';
import { multilingualLessons } from '../../../courses/academyLessons';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import type { AcademyTodaySnapshot } from './todayPriority';

/**
 * What the courses know of today. Each course adds its own figures when it is built. Where no lessons of the academy
 * teach grammar, the finished chapters of the library count.
 */
export function todayFigures(language: string, chaptersDone = 0): AcademyTodaySnapshot {
  const lessons = multilingualLessons(language, 'grammar');
  const completed = academyProgress.read(language, multilingualProgressScope('grammar'));
  const lessonsDone = lessons.filter(({ id }) => completed.has(id)).length;
  return { grammarDone: lessons.length > 0 ? lessonsDone : chaptersDone };
}
