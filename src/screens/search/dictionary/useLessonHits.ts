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

/** The built-in lessons are found beside the words, for which nobody waits until all lessons have come. */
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
