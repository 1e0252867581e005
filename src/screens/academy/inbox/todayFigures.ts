import { academyProgress } from '../../../core/academyProgress';
import { multilingualLessons } from '../../../courses/academyLessons';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import type { AcademyTodaySnapshot } from './todayPriority';

/** What the courses know of today. Each course adds its own figures when it is built. */
export function todayFigures(language: string): AcademyTodaySnapshot {
  const completed = academyProgress.read(language, multilingualProgressScope('grammar'));
  return {
    grammarDone: multilingualLessons(language, 'grammar').filter(({ id }) => completed.has(id)).length,
  };
}
