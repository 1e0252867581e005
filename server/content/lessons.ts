import { existsSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import { sectionsOf } from '../../src/courses/academySections';
import type { AcademyCourseFile, AcademyLessonFile } from '../../src/data/academyFile';

const readJson = <T>(address: URL) => JSON.parse(readFileSync(address, 'utf8')) as T;

export function academyLessons(language: LanguageCode): AcademyLessonFile[] {
  const folder = new URL(`../../src/data/${language}/academy/`, import.meta.url);
  const course = new URL('course.json', folder);
  if (!existsSync(course)) return [];
  return sectionsOf(readJson<AcademyCourseFile>(course)).flatMap(([, ids]) =>
    ids.map((id) => readJson<AcademyLessonFile>(new URL(`${id}.json`, folder))),
  );
}

/** Every sentence and word that a lesson lets its learner hear. */
export const lessonTexts = (language: LanguageCode): string[] =>
  academyLessons(language).flatMap(({ examples, vocabulary, practice }) => [
    ...examples.map(({ sentence }) => sentence),
    ...vocabulary.map(({ word }) => word),
    ...(practice ? [practice.modelAnswer] : []),
  ]);
