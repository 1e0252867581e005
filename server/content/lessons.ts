import { existsSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import { sectionsOf } from '../../src/courses/academySections';
import type { AcademyCourseFile, AcademyLessonFile } from '../../src/data/academyFile';

const readJson = <T>(address: URL) => JSON.parse(readFileSync(address, 'utf8')) as T;

/** Every sentence and word that a lesson lets its learner hear. */
export function lessonTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/academy/`, import.meta.url);
  const course = new URL('course.json', folder);
  if (!existsSync(course)) return [];
  return sectionsOf(readJson<AcademyCourseFile>(course)).flatMap(([, ids]) =>
    ids.flatMap((id) => {
      const { examples, vocabulary, practice } = readJson<AcademyLessonFile>(new URL(`${id}.json`, folder));
      return [
        ...examples.map(({ sentence }) => sentence),
        ...vocabulary.map(({ word }) => word),
        ...(practice ? [practice.modelAnswer] : []),
      ];
    }),
  );
}
