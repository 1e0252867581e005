import { learnableThemes, lessonsOfTheme } from '../../../courses/scenario/catalog';
import type {
  PracticalCourseCatalog,
  PracticalLessonOutline,
  PracticalTheme,
} from '../../../courses/scenario/records';

export interface LessonPlace {
  /** Counted from 1, like the others. */
  line: number;
  stage: number;
  stageTitle: string;
  lesson: number;
  next?: PracticalLessonOutline;
  /** The number of the next lesson in the whole theme. */
  nextNumber: number;
}

/** Where a lesson stands in its course, and what comes after it. */
export function lessonPlace(
  catalog: PracticalCourseCatalog,
  theme: PracticalTheme,
  lessonId: string,
): LessonPlace {
  const holds = (lessons: PracticalLessonOutline[]) => lessons.findIndex(({ id }) => id === lessonId);
  const stage = Math.max(
    0,
    theme.stages.findIndex(({ lessons }) => holds(lessons) >= 0),
  );
  const all = lessonsOfTheme(theme);
  const after = holds(all) + 1;
  return {
    line:
      Math.max(
        0,
        learnableThemes(catalog).findIndex(({ id }) => id === theme.id),
      ) + 1,
    stage: stage + 1,
    stageTitle: theme.stages[stage]?.title ?? '',
    lesson: Math.max(0, holds(theme.stages[stage]?.lessons ?? [])) + 1,
    next: all[after],
    nextNumber: after + 1,
  };
}
