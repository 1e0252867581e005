import { currentUiLocale } from '../../core/currentUiLocale';
import type { UiLocale } from '../../core/language';
import { getPracticalCourseCatalog } from './catalog';
import type { BundledLesson, PracticalCourse, PracticalCourseCatalog } from './records';

interface Editions {
  generated: PracticalCourse | null;
  legacy: PracticalCourse | null;
}

const known = new WeakMap<PracticalCourseCatalog, Editions>();

function editionsOf(catalog: PracticalCourseCatalog): Editions {
  const { languageCode, contentLocale, themes } = catalog;
  const all = themes.flatMap(({ id: themeID, stages }) =>
    stages.flatMap(({ id: stageID, lessons }) =>
      lessons.map((lesson): BundledLesson => ({ ...lesson, themeID, stageID })),
    ),
  );
  const courseOf = (lessons: BundledLesson[]): PracticalCourse | null =>
    lessons.length > 0 ? { languageCode, contentLocale, lessonCount: lessons.length, lessons } : null;
  return {
    generated: courseOf(all.filter(({ older }) => !older)),
    legacy: courseOf(all.filter(({ older }) => older)),
  };
}

function editions(language: string, locale: UiLocale): Editions {
  const catalog = getPracticalCourseCatalog(language, locale);
  if (!catalog) return { generated: null, legacy: null };
  const found = known.get(catalog) ?? editionsOf(catalog);
  known.set(catalog, found);
  return found;
}

/** The lessons that are there to be learned, as far as lists tell of them; null until they are loaded. */
export const getGeneratedPracticalCourse = (
  language: string,
  locale: UiLocale = currentUiLocale(),
): PracticalCourse | null => editions(language, locale).generated;

/** Those of the first edition of the course; null where none is left. */
export const getLegacyPracticalCourse = (
  language: string,
  locale: UiLocale = currentUiLocale(),
): PracticalCourse | null => editions(language, locale).legacy;

type MaybeCourse = PracticalCourse | null | undefined;

export const findGeneratedLesson = (course: MaybeCourse, lessonId: string): BundledLesson | undefined =>
  course?.lessons.find(({ id }) => id === lessonId);

export const generatedLessonsForTheme = (course: MaybeCourse, themeId: string): BundledLesson[] =>
  course?.lessons.filter(({ themeID }) => themeID === themeId) ?? [];

/** @public */
export const themeHasGeneratedContent = (course: MaybeCourse, themeId: string): boolean =>
  generatedLessonsForTheme(course, themeId).length > 0;

export const findBundledLesson = (language: string, lessonId: string): BundledLesson | undefined =>
  findGeneratedLesson(getGeneratedPracticalCourse(language), lessonId) ??
  findGeneratedLesson(getLegacyPracticalCourse(language), lessonId);

export const bundledLessonsForTheme = (language: string, themeId: string): BundledLesson[] =>
  [getGeneratedPracticalCourse(language), getLegacyPracticalCourse(language)].flatMap((course) =>
    generatedLessonsForTheme(course, themeId),
  );

export const themeHasBundledContent = (language: string, themeId: string): boolean =>
  bundledLessonsForTheme(language, themeId).length > 0;
