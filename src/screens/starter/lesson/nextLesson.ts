import type { UiLocale } from '../../../core/language';
import { isLessonOpen } from '../../../courses/lessonOpen';
import type { StarterCourse } from '../../../courses/starter/courseRecords';
import { buildKoreanCoursePlan, coreLesson } from '../../../courses/starter/koreanPlan';

export interface StageZeroNextLesson {
  id: string;
  /** Its number in the stage; grammar lessons have none. */
  index?: number;
  title: string;
  subtitle: string;
  isLetters: boolean;
  /** Whether this runner can open the next lesson itself. */
  openable: boolean;
}

/** What follows a lesson of letters in the route, once that lesson is done. */
export function nextLesson(
  course: StarterCourse,
  lessonId: string,
  done: ReadonlySet<string>,
  locale: UiLocale,
): StageZeroNextLesson | undefined {
  const lessons = buildKoreanCoursePlan(course, locale)?.lessons ?? course.lessons.map(coreLesson);
  const place = lessons.findIndex(({ id }) => id === lessonId);
  const next = place >= 0 ? lessons[place + 1] : undefined;
  if (!next) return undefined;
  const { id, title } = next;
  if (next.kind === 'grammar')
    return { id, title, subtitle: next.grammar.nativeTitle, isLetters: false, openable: false };
  const { index, subtitle, stage } = next.core;
  const isLetters = stage === 0;
  const openable = isLetters && isLessonOpen(course, new Set([...done, lessonId]), id);
  return { id, title, index, subtitle, isLetters, openable };
}
