import type { LanguageCode, UiLocale } from '../../core/language';
import type { StarterGrammarCourse } from './courseRecords';

let courses: typeof import('./standbyCourses') | undefined;

/** `metro.config.cjs` gives the texts to the phone apps of these languages only. */
const HAVE_ONE: readonly LanguageCode[] = ['en', 'ja', 'kr'];

/** Loads the language's stand-by course; false when it has none. */
export async function loadStandby(language: LanguageCode | null): Promise<boolean> {
  if (!language || !HAVE_ONE.includes(language)) return false;
  courses ??= await import('./standbyCourses');
  return true;
}

/** Null as long as nobody has needed one. */
export const standbyCourse = (language: string, locale: UiLocale): StarterGrammarCourse | null =>
  courses?.getGrammarCourse(language, locale) ?? null;
