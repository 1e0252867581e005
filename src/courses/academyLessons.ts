import type { LanguageCode, UiLocale } from '../core/language';
import type { AcademyLessonFile, SpanishAcademyContent } from '../data/academyFile';
import { academy } from '../data/outlines/academy';
import { type Turned, turnedContent } from '../i18n/turnedContent';
import { multilingualProgressScope } from './multilingualAcademy';

type Course = Awaited<ReturnType<(typeof academy)[LanguageCode]>>;
/** What a list needs of a lesson. */
export type AcademyLessonRef = Course['outline'][number];
export type AcademyLesson = Turned<AcademyLessonFile> & { contentLocale: UiLocale };
export type LessonExample = AcademyLesson['examples'][number];
/** @public */
export type SpanishScenarioTheme = Turned<SpanishAcademyContent['scenarioThemes'][number]>;

const courses = new Map<string, Course>();

const knows = (language: string): language is LanguageCode => Object.hasOwn(academy, language);

/** Fetches the outline; everything that lists lessons answers at once after it. */
export async function loadAcademyCourse(language: string): Promise<void> {
  if (!courses.has(language) && knows(language)) courses.set(language, await academy[language]());
}

export const multilingualLessons = (language: string, section: string): AcademyLessonRef[] =>
  courses.get(language)?.outline.filter((lesson) => lesson.section === section) ?? [];

export const findAcademyLesson = (language: string, id: string): AcademyLessonRef | undefined =>
  courses.get(language)?.outline.find((lesson) => lesson.id === id);

/** Under which name its completion is kept. */
export const academyProgressScope = ({ section, progressScope }: AcademyLessonRef): string =>
  progressScope ?? multilingualProgressScope(section);

/** The themes and names of the Spanish course, once its outline is loaded. */
export function spanishAcademy(): SpanishAcademyContent {
  const about = courses.get('es')?.about;
  if (!about) throw new Error('The Spanish course is not loaded');
  return about;
}

/** The whole lesson, in the interface language. */
export async function loadAcademyLesson(
  language: string,
  id: string,
  locale: UiLocale,
): Promise<AcademyLesson> {
  await loadAcademyCourse(language);
  const lessons = courses.get(language)?.lessons ?? {};
  const file = Object.hasOwn(lessons, id) ? await lessons[id]?.() : undefined;
  if (!file) throw new Error(`The ${language} academy has no lesson ${id}`);
  return turnedContent(file.default, locale);
}
