import { readJson, writeJson } from '../../../core/storage/storedJson';
import type { CourseLesson, CourseStudyItem } from '../../../courses/starter/courseRecords';

export interface CourseHandwritingItem extends CourseStudyItem {
  id: string;
}

export interface CourseHandwritingProgress {
  lessonID: string;
  completedItemIDs: string[];
  /** When it was last written; empty before. */
  updatedAt: string;
}

const courseHandwritingKey = (language: string, lessonId: string) =>
  `native-course-handwriting-${language}-${lessonId}`;

export const courseHandwritingItems = ({
  id,
  studyItems,
}: Pick<CourseLesson, 'id' | 'studyItems'>): CourseHandwritingItem[] =>
  studyItems.filter(({ front }) => front.trim()).map((item, i) => ({ ...item, id: `${id}:${i}` }));

/** What the learner has written of a lesson. It stays on the device. */
export function readCourseHandwritingProgress(language: string, lessonID: string): CourseHandwritingProgress {
  const { completedItemIDs, updatedAt } = Object(
    readJson(courseHandwritingKey(language, lessonID)),
  ) as Record<string, unknown>;
  const ids = Array.isArray(completedItemIDs) ? completedItemIDs : [];
  return {
    lessonID,
    completedItemIDs: ids.filter((id) => typeof id === 'string'),
    updatedAt: typeof updatedAt === 'string' ? updatedAt : '',
  };
}

/** Answers whether the device kept it. */
export const writeCourseHandwritingProgress = (
  language: string,
  lessonID: string,
  ids: readonly string[],
): boolean =>
  writeJson(courseHandwritingKey(language, lessonID), {
    lessonID,
    completedItemIDs: [...new Set(ids)],
    updatedAt: new Date().toISOString(),
  } satisfies CourseHandwritingProgress);

export function countWritten(language: string, lesson: CourseLesson): number {
  const { completedItemIDs } = readCourseHandwritingProgress(language, lesson.id);
  return courseHandwritingItems(lesson).filter(({ id }) => completedItemIDs.includes(id)).length;
}
