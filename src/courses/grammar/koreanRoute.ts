import type { UiLocale } from '../../core/language';
import { turnedContent } from '../../i18n/turnedContent';
import { koreanBlocks, stageOfBlock } from './koreanBlocks';
import { chapterOfPoint, type GrammarOutline, grammarOutline } from './outline';

// The Korean grammar lessons, which stand in the route of the starter course.

/** How many lessons the route is to have, and in how many blocks. @public */
export const KOREAN_GRAMMAR_LESSON_COUNT = 96;
export const KOREAN_GRAMMAR_BLOCK_COUNT = 23;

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

interface KoreanRoute {
  blocks: KoreanGrammarBlock[];
  /** By point. */
  lessons: Map<string, KoreanGrammarLessonRef>;
}

const NO_ROUTE: KoreanRoute = { blocks: [], lessons: new Map() };
const routes = new Map<UiLocale, KoreanRoute>();

function buildRoute({ outline }: GrammarOutline, locale: UiLocale): KoreanRoute {
  const points = new Map(outline.map((point) => [point.id, turnedContent(point, locale)]));
  const blocks = koreanBlocks().map((block): KoreanGrammarBlock => {
    const { id, afterCoreUnit, mark, title, points: pointIDs } = turnedContent(block, locale);
    return { id, stage: stageOfBlock(block), afterCoreUnit, mark, title, pointIDs };
  });
  const lessons = blocks.flatMap(({ stage, pointIDs }) =>
    pointIDs.flatMap((pointId): KoreanGrammarLessonRef[] => {
      const point = points.get(pointId);
      if (!point) return [];
      const { title, name: nativeTitle, pattern } = point;
      const ids = { id: `kr_g_${pointId}`, pointId, sourceChapterId: chapterOfPoint('kr', pointId) };
      return [{ ...ids, stage, title, nativeTitle, pattern }];
    }),
  );
  return { blocks, lessons: new Map(lessons.map((lesson) => [lesson.pointId, lesson])) };
}

/** Results from before the outline was loaded are not kept. */
function koreanRoute(locale: UiLocale): KoreanRoute {
  const outline = grammarOutline('kr');
  if (!outline) return NO_ROUTE;
  const route = routes.get(locale) ?? buildRoute(outline, locale);
  routes.set(locale, route);
  return route;
}

export const getKoreanGrammarBlocks = (locale: UiLocale = 'zh-CN'): readonly KoreanGrammarBlock[] =>
  koreanRoute(locale).blocks;

export const getKoreanGrammarLessonForPoint = (
  pointId: string,
  locale: UiLocale = 'zh-CN',
): KoreanGrammarLessonRef | null => koreanRoute(locale).lessons.get(pointId) ?? null;

export function getKoreanGrammarLesson(
  lessonId: string,
  locale: UiLocale = 'zh-CN',
): KoreanGrammarLessonRef | null {
  const [, pointId = ''] = /^kr_g_(.+)$/.exec(lessonId) ?? [];
  return getKoreanGrammarLessonForPoint(pointId, locale);
}
