import { contentPreferenceSnapshot } from '../core/cantonesePreference';
import type { LanguageCode, UiLocale } from '../core/language';
import { turnedContent } from '../i18n/turnedContent';
import { inChosenForm } from './grammar/cantoneseGrammar';
import { koreanBlocks } from './grammar/koreanBlocks';
import {
  fetchGrammarOutline,
  type GrammarOutline,
  grammarLanguage,
  grammarOutline,
  loadPointFile,
} from './grammar/outline';
import { type GrammarPointDetails, pointDetails } from './grammar/pointDetails';
import { unitOfBlock } from './grammar/unitOfBlock';
import { presentations } from './starter/presentations';

// What lists and other courses read of the grammar courses. It answers at once, after the outline was fetched.

export interface GrammarCourseUnit {
  id: string;
  /** Its number. */
  badge: string;
  /** In the learning language. */
  name: string;
  nameCn: string;
  desc: string;
  category: string;
}

/** The details come with `loadGrammarPoints`. */
export interface GrammarCoursePoint extends Partial<GrammarPointDetails> {
  id: string;
  unitId: string;
  /** In the learning language. */
  name: string;
  nameCn: string;
  category: string;
  summary: string;
  pattern: string;
}

export interface StarterGrammarCourse {
  lang: string;
  ttsLang: string;
  units: readonly GrammarCourseUnit[];
  points: readonly GrammarCoursePoint[];
}

const courses = new Map<string, StarterGrammarCourse>();
const details = new Map<string, GrammarPointDetails>();

export const loadGrammarOutline = (language: string): Promise<void> => fetchGrammarOutline(language);

export const isGrammarOutlineLoaded = (language: string): boolean => grammarOutline(language) !== null;

/** Under which its texts are kept: Cantonese has several forms. */
const placeOf = (code: LanguageCode, locale: UiLocale): string =>
  [code, locale, code === 'yue' ? contentPreferenceSnapshot() : ''].join(' ');

/** Korean points stand in blocks along the route, and a unit takes several of them. */
const pointsInUnit = ({ id, points }: { id: string; points?: string[] }) =>
  points ?? koreanBlocks().flatMap((block) => (unitOfBlock(block.id) === id ? block.points : []));

function build(code: LanguageCode, { about, outline }: GrammarOutline, locale: UiLocale) {
  const known = new Map(outline.map((point) => [point.id, point]));
  const units = (about?.units ?? []).flatMap((unit) => {
    const own = pointsInUnit(unit).flatMap((id) => known.get(id) ?? []);
    return own.length > 0 ? { unit, own } : [];
  });
  if (units.length === 0) return null;
  const course: StarterGrammarCourse = {
    lang: code,
    ttsLang: presentations[code]?.ttsLang ?? code,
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
        const more = details.get(`${placeOf(code, locale)} ${id}`);
        return { id, unitId: unit.id, name, nameCn: title, category, summary, pattern, ...more };
      }),
    ),
  };
  return course;
}

/** Null where a language has none. Everybody gets the same object until more of its texts are loaded. */
export function getStarterGrammarCourse(
  language: string,
  locale: UiLocale = 'zh-CN',
): StarterGrammarCourse | null {
  const code = grammarLanguage(language);
  const outline = grammarOutline(language);
  if (!code || !outline) return null;
  const place = placeOf(code, locale);
  const course = courses.get(place) ?? build(code, outline, locale);
  if (course) courses.set(place, course);
  return course;
}

/** Fetches the texts of some points; from then on the course holds them. */
export async function loadGrammarPoints(
  language: string,
  pointIds: readonly string[],
  locale: UiLocale,
): Promise<void> {
  const code = grammarLanguage(language);
  if (!code) return;
  const place = placeOf(code, locale);
  const missing = pointIds.filter((id) => !details.has(`${place} ${id}`));
  await Promise.all(
    missing.map(async (id) => {
      const file = await loadPointFile(code, id);
      if (!file) return;
      details.set(`${place} ${id}`, pointDetails(inChosenForm(file, code), code, locale));
      // At once: when another of them fails, the course still gets this one.
      courses.delete(place);
    }),
  );
}

/** The points of a unit, in teaching order. */
export const pointsOfUnit = (course: StarterGrammarCourse, unitId: string): GrammarCoursePoint[] =>
  course.points.filter((point) => point.unitId === unitId);
