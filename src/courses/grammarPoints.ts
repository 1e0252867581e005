import { contentPreferenceSnapshot } from '../core/cantonesePreference';
import type { LanguageCode, UiLocale } from '../core/language';
import { turnedContent } from '../i18n/turnedContent';
import { inChosenForm } from './grammar/cantoneseGrammar';
import type { GrammarCoursePoint, StarterGrammarCourse } from './grammar/courseRecords';
import {
  chapterOfPoint,
  fetchGrammarOutline,
  type GrammarOutline,
  grammarLanguage,
  grammarOutline,
  loadPointFile,
} from './grammar/outline';
import { type GrammarPointDetails, pointDetails } from './grammar/pointDetails';
import { loadStandby, standbyCourse } from './grammar/standby';
import { pointsInUnit } from './grammar/unitOfBlock';
import { CANONICAL_PRESENTATIONS } from './starter/presentations';

// What lists and other courses read of the grammar courses. It answers at once, after the outline was fetched.

const courses = new Map<string, StarterGrammarCourse>();
const details = new Map<string, GrammarPointDetails>();

export const loadGrammarOutline = (language: string): Promise<void> => fetchGrammarOutline(language);

/** Fetches what `getStarterGrammarCourse` returns. Lessons and library have no stand-by, so they need the outline. */
export async function loadStarterGrammar(language: string): Promise<void> {
  const [load] = await Promise.allSettled([fetchGrammarOutline(language)]);
  if (grammarOutline(language)?.outline.length) return;
  const hasStandby = await loadStandby(grammarLanguage(language));
  if (!hasStandby && load.status === 'rejected') throw load.reason;
}

export const isGrammarOutlineLoaded = (language: string): boolean => grammarOutline(language) !== null;

/** Under which its texts are kept: Cantonese has several forms. */
const placeOf = (code: LanguageCode, locale: UiLocale): string =>
  [code, locale, code === 'yue' ? contentPreferenceSnapshot() : ''].join(' ');

function buildBundledStarterGrammarCourse(
  code: LanguageCode,
  { about, outline }: GrammarOutline,
  locale: UiLocale,
) {
  const known = new Map(outline.map((point) => [point.id, point]));
  const units = (about?.units ?? []).flatMap((unit) => {
    const own = pointsInUnit(unit, about?.blocks).flatMap((id) => known.get(id) ?? []);
    return own.length > 0 ? { unit, own } : [];
  });
  if (units.length === 0) return null;
  const standby = standbyCourse(code, locale);
  const course: StarterGrammarCourse = {
    lang: code,
    ttsLang: CANONICAL_PRESENTATIONS[code]?.ttsLang ?? code,
    units: units.map(({ unit }, i) => {
      const { id, name, title, about: desc, category } = turnedContent(inChosenForm(unit, code), locale);
      return { id, badge: String(i + 1), name, nameCn: title, desc, category };
    }),
    points: units.flatMap(({ unit, own }) =>
      own.map((point) => {
        const { id, name, title, category, summary, pattern } = turnedContent(
          inChosenForm(point, code),
          locale,
        );
        const more =
          details.get(`${placeOf(code, locale)} ${id}`) ?? standby?.points.find((one) => one.id === id);
        const source = { sourceChapterId: chapterOfPoint(code, id), sourceChapterTitle: title };
        return { id, unitId: unit.id, name, nameCn: title, category, summary, pattern, ...source, ...more };
      }),
    ),
    tips: [],
    mistakes: [],
  };
  return course;
}

/** The built-in course, without its stand-by. */
export function getBundledStarterGrammarCourse(
  language: string,
  locale: UiLocale = 'zh-CN',
): StarterGrammarCourse | null {
  const code = grammarLanguage(language);
  const outline = grammarOutline(language);
  if (!code || !outline) return null;
  const place = placeOf(code, locale);
  const course = courses.get(place) ?? buildBundledStarterGrammarCourse(code, outline, locale);
  if (course) courses.set(place, course);
  return course;
}

/** Null where a language has none. Everybody gets the same object until more of its texts are loaded. */
export const getStarterGrammarCourse = (
  language: string,
  locale: UiLocale = 'zh-CN',
): StarterGrammarCourse | null =>
  getBundledStarterGrammarCourse(language, locale) ?? standbyCourse(language, locale);

/** Fetches the texts of some points; from then on the course holds them, if need be those of its stand-by. */
export async function loadGrammarPoints(
  language: string,
  pointIds: readonly string[],
  locale: UiLocale,
): Promise<void> {
  const code = grammarLanguage(language);
  if (!code) return;
  const place = placeOf(code, locale);
  const missing = pointIds.filter((id) => !details.has(`${place} ${id}`));
  const loads = await Promise.allSettled(
    missing.map(async (id) => {
      const file = await loadPointFile(code, id);
      if (!file) return;
      details.set(`${place} ${id}`, pointDetails(inChosenForm(file, code), code, locale));
      // Done for each point, so that the course gets this one even when another fails.
      courses.delete(place);
    }),
  );
  const failed = loads.find((load) => load.status === 'rejected');
  if (!failed) return;
  if (!(await loadStandby(code))) throw failed.reason;
  courses.delete(place);
}

/** The points of a unit, in teaching order. */
export const pointsOfUnit = (course: StarterGrammarCourse, unitId: string): GrammarCoursePoint[] =>
  course.points.filter((point) => point.unitId === unitId);
