import { currentUiLocale } from '../../core/currentUiLocale';
import { type LanguageCode, OTHER_CODES, type UiLocale } from '../../core/language';
import type { AcademyRoutes } from '../../core/routes';
import { scenario } from '../../data/outlines/scenario';
import { turnedContent } from '../../i18n/turnedContent';
import type { Translate } from '../../i18n/uiLocale';
import { loadAcademyCourse, multilingualLessons, spanishAcademy } from '../academyLessons';
import type {
  PracticalCourseCatalog,
  PracticalLessonOutline,
  PracticalTheme,
  ScenarioContentType,
} from './records';

type Course = Awaited<ReturnType<(typeof scenario)[LanguageCode]>>;
type Theme = NonNullable<Course['about']>['themes'][number];

const courses = new Map<LanguageCode, Course>();
const catalogs = new Map<string, PracticalCourseCatalog | null>();

const NAMES: Record<string, LanguageCode> = { ...OTHER_CODES, cantonese: 'yue', 'zh-yue': 'yue' };

export function scenarioLanguage(language: string): LanguageCode | null {
  const name = language.trim().toLowerCase();
  const code = NAMES[name] ?? name;
  return Object.hasOwn(scenario, code) ? (code as LanguageCode) : null;
}

/** What the files of a language hold, once the outline is loaded. */
export function scenarioCourse(language: string): Course | undefined {
  const code = scenarioLanguage(language);
  return code ? courses.get(code) : undefined;
}

/** Fetches the outline; everything here answers at once after it. */
export async function loadPracticalCourse(language: string): Promise<void> {
  const code = scenarioLanguage(language);
  if (!code || courses.has(code)) return;
  const [course] = await Promise.all([scenario[code](), code === 'es' && loadAcademyCourse('es')]);
  courses.set(code, course);
}

const NOTHING = { zh: '', en: '' };

const frame = (id: string) => ({
  id,
  subtitle: NOTHING,
  badge: NOTHING,
  symbol: '',
  progressStorageKey: `reading.${id}.completed.lesson.ids`,
});

function themesOf(code: LanguageCode, { about, outline }: Course) {
  const known = new Map(outline.map((lesson) => [lesson.id, lesson]));
  return (about?.themes ?? []).map(({ folder, status, stages = [], ...texts }: Theme) => ({
    ...frame(`${code}.${folder}`),
    status,
    title: texts.title ?? NOTHING,
    ...(texts.subtitle && { subtitle: texts.subtitle }),
    ...(texts.badge && { badge: texts.badge }),
    ...(texts.symbol && { symbol: texts.symbol }),
    stages: stages.map(({ level, lessons, ...stage }, i) => ({
      ...stage,
      order: i + 1,
      difficulty: level,
      lessons: lessons
        .flatMap((id) => known.get(id) ?? [])
        .map(({ kind, level: difficulty, ...lesson }, n) => ({
          ...lesson,
          order: n + 1,
          difficulty,
          contentType: kind,
        })),
    })),
  }));
}

/** The Spanish course is the academy's, so that titles, order and progress agree; some lessons have a scenario too. */
function spanishThemes({ outline }: Course) {
  const known = new Map(outline.map((lesson) => [lesson.id, lesson]));
  const lessons = multilingualLessons('es', 'scenario');
  return spanishAcademy().scenarioThemes.map((theme) => ({
    ...frame(theme.id),
    status: 'published' as const,
    title: theme.title,
    subtitle: {
      zh: theme.stages.map(({ title }) => title.zh).join(' · '),
      en: theme.stages.map(({ title }) => title.en).join(' · '),
    },
    stages: theme.stages.map((stage, i) => ({
      id: stage.id,
      order: i + 1,
      title: stage.title,
      goal: NOTHING,
      symbol: '',
      difficulty: lessons.find(({ stageID }) => stageID === stage.id)?.level ?? '',
      lessons: lessons
        .filter(({ stageID }) => stageID === stage.id)
        .map(({ id, title, summary, level = '', minutes }, n) => ({
          id,
          order: n + 1,
          title,
          objective: known.get(id)?.objective ?? summary,
          scenario: known.get(id)?.scenario ?? NOTHING,
          difficulty: level,
          contentType: known.get(id)?.kind,
          lines: known.get(id)?.lines ?? 0,
          words: known.get(id)?.words ?? 0,
          minutes,
        })),
    })),
  }));
}

/** The themes of a language with their stages and lessons; null until they are loaded, and where there are none. */
export function getPracticalCourseCatalog(
  language: string,
  locale: UiLocale = currentUiLocale(),
): PracticalCourseCatalog | null {
  const code = scenarioLanguage(language);
  const course = code && courses.get(code);
  if (!code || !course) return null;
  const place = `${code} ${locale}`;
  const known = catalogs.get(place);
  if (known !== undefined) return known;
  const themes = code === 'es' ? spanishThemes(course) : themesOf(code, course);
  const catalog = themes.length > 0 ? turnedContent({ languageCode: code, themes }, locale) : null;
  catalogs.set(place, catalog);
  return catalog;
}

export const isThemeLearnable = ({ status }: PracticalTheme): boolean => status === 'published';

export const learnableThemes = ({ themes }: PracticalCourseCatalog): PracticalTheme[] =>
  themes.filter(isThemeLearnable);

/** Whether a language has a theme that can be learned, as far as its outline is loaded. */
export function hasOpenScenarios(language: string): boolean {
  const catalog = getPracticalCourseCatalog(language, 'zh-CN');
  return catalog !== null && learnableThemes(catalog).length > 0;
}

export const findTheme = (
  catalog: PracticalCourseCatalog | null,
  themeId: string,
): PracticalTheme | undefined => catalog?.themes.find(({ id }) => id === themeId);

/** All lessons of a theme, stage by stage. */
export const lessonsOfTheme = ({ stages }: PracticalTheme): PracticalLessonOutline[] =>
  stages.flatMap(({ lessons }) => lessons);

export const themeLessonCount = (theme: PracticalTheme): number => lessonsOfTheme(theme).length;

export const themeStageCount = ({ stages }: PracticalTheme): number => stages.length;

/** With those that are only announced. @public */
export const catalogLessonTotal = ({ themes }: PracticalCourseCatalog): number =>
  themes.reduce((total, theme) => total + themeLessonCount(theme), 0);

export const findLessonOutline = (
  theme: PracticalTheme,
  lessonId: string,
): PracticalLessonOutline | undefined => lessonsOfTheme(theme).find(({ id }) => id === lessonId);

const TYPE_TITLES = {
  dialogue: 'scenario.type.dialogue',
  practicalText: 'scenario.type.practicalText',
  shortReading: 'scenario.type.shortReading',
} as const;

export const contentTypeTitle = (type: ScenarioContentType | undefined, t: Translate): string =>
  t(type ? TYPE_TITLES[type] : 'scenario.course');

const STATUS_TITLES = {
  planned: 'scenario.status.planned',
  generated: 'scenario.status.generated',
  reviewed: 'scenario.status.reviewed',
  published: 'scenario.status.published',
} as const;

/** A status of another name is its own title. @public */
export const contentStatusTitle = (status: string, t: Translate): string =>
  Object.hasOwn(STATUS_TITLES, status) ? t(STATUS_TITLES[status as keyof typeof STATUS_TITLES]) : status;

type LessonRoute =
  | { screen: 'PracticalCourseLesson'; params: AcademyRoutes['PracticalCourseLesson'] }
  | { screen: 'SpanishAcademyLesson'; params: AcademyRoutes['SpanishAcademyLesson'] };

/** The page of a lesson. Spanish lessons without a scenario are the academy's. */
export function practicalLessonRoute(theme: PracticalTheme, lessonId: string): LessonRoute {
  const course = scenarioCourse(theme.id.split('.')[0] ?? '');
  if (theme.id.startsWith('es.') && !course?.outline.some(({ id }) => id === lessonId)) {
    return { screen: 'SpanishAcademyLesson', params: { section: 'scenario', lessonId, step: 0 } };
  }
  const title = findLessonOutline(theme, lessonId)?.title;
  return { screen: 'PracticalCourseLesson', params: { themeId: theme.id, lessonId, title } };
}
