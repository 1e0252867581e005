import { useEffect, useMemo, useState } from 'react';
import { type AcademyLocalHit, searchAcademyLocal } from '../../../courses/lessonSearch';

async function loadLessons(language: string): Promise<void> {
  await Promise.allSettled([
    import('../../../courses/starter/search').then((course) => course.loadStarterSearch(language)),
    import('../../../courses/specialty/search').then((course) => course.loadSpecialtySearch(language)),
    import('../../../courses/scenario/search').then((course) => course.loadScenarioSearch(language)),
  ]);
}

const NONE: AcademyLocalHit[] = [];

/** Finds built-in lessons. Words are shown without waiting until all lessons are loaded. */
export function useLessonHits(text: string, language: string) {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    void loadLessons(language).then(() => setLoaded(true));
  }, [language]);
  const lessons = useMemo(
    () => (isLoaded ? searchAcademyLocal(text, language, Infinity) : NONE),
    [isLoaded, text, language],
  );
  return { lessons, isLoaded };
}
