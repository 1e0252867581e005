import { academyProgress } from '../../core/academyProgress';
import { storage } from '../../core/storage/storage';
import { multilingualProgressScope, usesMultilingualAcademy } from '../multilingualAcademy';
import { themeHasBundledContent } from './bundledLessons';
import {
  findLessonOutline,
  isThemeLearnable,
  learnableThemes,
  lessonsOfTheme,
  themeLessonCount,
} from './catalog';
import type { PracticalCourseCatalog, PracticalLessonOutline, PracticalTheme } from './records';

const languageOf = ({ id }: PracticalTheme): string => id.split('.')[0] ?? id;
const scopeOf = ({ id }: PracticalTheme): string => `scenario:${id}`;

const storedIds = (key: string): string[] =>
  (storage.getItem(key) ?? '')
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean);

/** The completed lessons of a theme. Each call reads the whole record: ask once a theme, not once a lesson. */
export function completedLessonIds(theme: PracticalTheme): Set<string> {
  const language = languageOf(theme);
  const key = theme.progressStorageKey;
  const done = academyProgress.read(language, scopeOf(theme), key, () => storedIds(key));
  if (!usesMultilingualAcademy(language)) return done;
  const own = new Set(lessonsOfTheme(theme).map(({ id }) => id));
  const ofAcademy = academyProgress.read(language, multilingualProgressScope('scenario'));
  return new Set([...done, ...[...ofAcademy].filter((id) => own.has(id))]);
}

export function completedLessonCount(theme: PracticalTheme): number {
  if (!isThemeLearnable(theme)) return 0;
  const done = completedLessonIds(theme);
  return lessonsOfTheme(theme).filter(({ id }) => done.has(id)).length;
}

/** Where the learner goes on in a theme; at its start once every lesson is completed. */
export function continueLesson(theme: PracticalTheme): PracticalLessonOutline | undefined {
  const lessons = lessonsOfTheme(theme);
  const done = completedLessonIds(theme);
  return lessons.find(({ id }) => !done.has(id)) ?? lessons[0];
}

/** @public */
export const continueLessonTitle = (theme: PracticalTheme): string | undefined =>
  continueLesson(theme)?.title;

/**
 * The theme to go on with, by the number of completed lessons in each. One without lessons is the last choice.
 * @public
 */
export function continueTheme(
  catalog: PracticalCourseCatalog,
  completed: Readonly<Record<string, number>>,
): PracticalTheme | undefined {
  const open = learnableThemes(catalog);
  const filled = open.filter(({ id }) => themeHasBundledContent(catalog.languageCode, id));
  const themes = filled.length > 0 ? filled : open;
  return themes.find((theme) => (completed[theme.id] ?? 0) < themeLessonCount(theme)) ?? themes[0];
}

/** False only when the device did not keep it: then the lesson is not completed. */
export function markPracticalLessonCompleted(theme: PracticalTheme, lessonId: string): boolean {
  if (!findLessonOutline(theme, lessonId)) return true;
  const done = new Set([...completedLessonIds(theme), lessonId]);
  return academyProgress.replace(languageOf(theme), scopeOf(theme), done);
}
