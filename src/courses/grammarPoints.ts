import type { UiLocale } from '../core/language';

// What other courses read of the grammar courses, which have no lesson yet.

export interface GrammarCourseUnit {
  id: string;
  /** In the learning language. */
  name: string;
  nameCn: string;
  desc: string;
}

export interface GrammarCoursePoint {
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

/** Lessons that stand together in the Korean starter route, after one of its units. */
export interface KoreanGrammarBlock {
  id: string;
  stage: number;
  afterCoreUnit: number;
  title: string;
  mark: string;
  pointIDs: readonly string[];
}

export interface KoreanGrammarLessonRef {
  /** "kr_g_" and the id of the point. */
  id: string;
  pointId: string;
  stage: number;
  title: string;
  nativeTitle: string;
  pattern: string;
  /** The chapter of the library that the lesson completes. */
  sourceChapterId: string;
}

export const getStarterGrammarCourse = (
  _language: string,
  _locale: UiLocale = 'zh-CN',
): StarterGrammarCourse | null => null;

/** The points of a unit, in teaching order. */
export const pointsOfUnit = (course: StarterGrammarCourse, unitId: string): GrammarCoursePoint[] =>
  course.points.filter((point) => point.unitId === unitId);

export const getKoreanGrammarBlocks = (_locale: UiLocale = 'zh-CN'): readonly KoreanGrammarBlock[] => [];

export const getKoreanGrammarLessonForPoint = (
  _pointId: string,
  _locale: UiLocale = 'zh-CN',
): KoreanGrammarLessonRef | null => null;
