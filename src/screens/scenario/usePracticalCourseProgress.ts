import { useMemo } from 'react';
import { useAcademyProgressRevision } from '../../core/academyProgress';
import { getPracticalCourseCatalog } from '../../courses/scenario/catalog';
import { completedLessonCount } from '../../courses/scenario/progress';
import type { PracticalCourseCatalog } from '../../courses/scenario/records';
import { useUiLocale } from '../../i18n/uiLocale';

export interface PracticalCourseProgress {
  catalog: PracticalCourseCatalog | null;
  /** How many lessons of each theme are completed. */
  completedByTheme: Readonly<Record<string, number>>;
  revision: number;
}

/** The themes of a language with the learner's progress. Their outline has to be loaded before. */
export function usePracticalCourseProgress(language: string): PracticalCourseProgress {
  const { locale } = useUiLocale();
  const revision = useAcademyProgressRevision();
  const catalog = getPracticalCourseCatalog(language, locale);
  return useMemo(() => {
    const counts = (catalog?.themes ?? []).map((theme) => [theme.id, completedLessonCount(theme)]);
    return { catalog, completedByTheme: Object.fromEntries(counts), revision };
  }, [catalog, revision]);
}
