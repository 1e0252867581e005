import type { UiLocale } from '../../core/language';
import type { Bilingual } from '../../data/schema';
import { bilingualText } from '../../i18n/bilingualText';
import {
  getKoreanGrammarBlocks,
  getKoreanGrammarLessonForPoint,
  KOREAN_GRAMMAR_BLOCK_COUNT,
  type KoreanGrammarLessonRef,
} from '../grammar/koreanRoute';
import type { CourseLessonRef, StarterCourse } from './courseRecords';
import { deriveCourseUnits } from './courseUnits';

export type CoursePlanLesson = { id: string; stage: number; title: string } & (
  | { kind: 'core'; core: CourseLessonRef }
  | { kind: 'grammar'; pointId: string; grammar: KoreanGrammarLessonRef }
);

export interface CoursePlanUnit {
  id: string;
  stage: number;
  /** The place in the route, from 1. */
  order: number;
  anchorCoreUnit: number;
  mark: string;
  title: string;
  subtitle: string;
  lessons: CoursePlanLesson[];
  isGrammar: boolean;
}

export interface KoreanCoursePlan {
  lessons: CoursePlanLesson[];
  units: CoursePlanUnit[];
}

const CORE: Bilingual = { zh: '核心入门课程', en: 'Core starter course' };
const grammarSubtitle = (lessons: number): Bilingual => ({
  zh: `语法情境课 · ${lessons} 节`,
  en: `Grammar in scenes · ${lessons} ${lessons === 1 ? 'lesson' : 'lessons'}`,
});

const CORE_UNITS = 27;
const LESSONS_OF_STAGES = [12, 53, 91];

export const coreLesson = (core: CourseLessonRef): CoursePlanLesson => ({
  kind: 'core',
  id: core.id,
  stage: core.stage,
  title: core.title,
  core,
});

/** The grammar units that follow a unit of the course. One that misses a lesson is left out whole. */
function grammarUnitsAfter(coreUnit: number, locale: UiLocale): Omit<CoursePlanUnit, 'order'>[] {
  return getKoreanGrammarBlocks(locale).flatMap((block) => {
    if (block.afterCoreUnit !== coreUnit) return [];
    const lessons = block.pointIDs.flatMap((pointId): CoursePlanLesson[] => {
      const grammar = getKoreanGrammarLessonForPoint(pointId, locale);
      return grammar
        ? [{ kind: 'grammar', id: grammar.id, stage: grammar.stage, title: grammar.title, pointId, grammar }]
        : [];
    });
    if (lessons.length < block.pointIDs.length) return [];
    const { id, stage, mark, title } = block;
    return {
      id: `kr-grammar-${id}`,
      stage,
      anchorCoreUnit: coreUnit,
      mark,
      title,
      subtitle: bilingualText(grammarSubtitle(lessons.length), locale),
      lessons,
      isGrammar: true,
    };
  });
}

/** The Korean route with its grammar lessons in place; null until every one of them exists. */
export function buildKoreanCoursePlan(
  course: StarterCourse,
  locale: UiLocale = 'zh-CN',
): KoreanCoursePlan | null {
  if (course.lang !== 'kr') return null;
  const units = deriveCourseUnits(course)
    .flatMap(({ stage, mark, title, subtitle, lessons }) => {
      const unit = lessons[0]?.unit ?? 0;
      const core = lessons.map(coreLesson);
      return [
        {
          id: `kr-core-${unit}`,
          stage,
          anchorCoreUnit: unit,
          mark,
          title,
          subtitle: subtitle || bilingualText(CORE, locale),
          lessons: core,
          isGrammar: false,
        },
        ...grammarUnitsAfter(unit, locale),
      ];
    })
    .map((unit, i) => ({ ...unit, order: i + 1 }));
  const lessons = units.flatMap((unit) => unit.lessons);
  const isWhole = LESSONS_OF_STAGES.every(
    (count, stage) => lessons.filter((lesson) => lesson.stage === stage).length === count,
  );
  return isWhole && units.length === CORE_UNITS + KOREAN_GRAMMAR_BLOCK_COUNT ? { lessons, units } : null;
}
