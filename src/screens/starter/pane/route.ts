import type { UiLocale } from '../../../core/language';
import type { GrammarCoursePoint, GrammarCourseUnit } from '../../../courses/grammar/courseRecords';
import { getStarterGrammarCourse, pointsOfUnit } from '../../../courses/grammarPoints';
import { reachedUnit, starterStartUnit } from '../../../courses/lessonOpen';
import type { StarterCourse } from '../../../courses/starter/courseRecords';
import { deriveCourseUnits } from '../../../courses/starter/courseUnits';
import {
  buildKoreanCoursePlan,
  type CoursePlanLesson,
  coreLesson,
  type KoreanCoursePlan,
} from '../../../courses/starter/koreanPlan';
import { fuseQuestPath } from '../../../courses/starter/questPath';

// The starter course as one route: what is done in it, what comes next, and what the learner has skipped.

/** The parts that only change with the course itself. */
export interface RouteCourse {
  course: StarterCourse;
  plan: KoreanCoursePlan | null;
  lessons: readonly CoursePlanLesson[];
  units: readonly PlannedUnit[];
  grammar: readonly { id: string; unit: GrammarCourseUnit; points: readonly GrammarCoursePoint[] }[];
}

interface PlannedUnit {
  key: string;
  stage: number;
  order: number;
  mark: string;
  title: string;
  lessons: readonly CoursePlanLesson[];
}

export function routeCourse(course: StarterCourse, locale: UiLocale): RouteCourse {
  const plan = buildKoreanCoursePlan(course, locale);
  const units: PlannedUnit[] = plan
    ? plan.units.map((unit) => ({ ...unit, key: unit.id }))
    : deriveCourseUnits(course).map((unit) => ({ ...unit, lessons: unit.lessons.map(coreLesson) }));
  const grammarCourse = plan ? null : getStarterGrammarCourse(course.lang, locale);
  return {
    course,
    plan,
    units,
    lessons: units.flatMap(({ lessons }) => lessons),
    grammar:
      grammarCourse?.units.map((unit) => ({
        id: unit.id,
        unit,
        points: pointsOfUnit(grammarCourse, unit.id),
      })) ?? [],
  };
}

export interface RouteProgress {
  courseDone: ReadonlySet<string>;
  grammarDone: ReadonlySet<string>;
}

export interface StarterRouteUnit extends PlannedUnit {
  kind: 'course';
  doneCount: number;
  /** Whether it is below the learner's level. */
  skipped: boolean;
  status: 'skipped' | 'done' | 'current' | 'available';
}

export interface GrammarNode {
  kind: 'grammar';
  key: string;
  unit: GrammarCourseUnit;
  points: readonly GrammarCoursePoint[];
  doneCount: number;
  status: 'done' | 'available';
}

export type StarterRouteNode = StarterRouteUnit | GrammarNode;

export interface StageShare {
  stage: number;
  state: 'done' | 'current' | 'later';
  /** From 0 to 1. */
  share: number;
}

export interface Route {
  nodes: StarterRouteNode[];
  /** Where the learner goes on, and its number in the route. */
  current?: CoursePlanLesson;
  number: number;
  done: number;
  total: number;
  isThrough: boolean;
  startUnit: number;
  skippedLessons: number;
  stages: StageShare[];
  numberOf(lesson: CoursePlanLesson): number;
  isDone(lesson: CoursePlanLesson): boolean;
}

export function starterRoute(route: RouteCourse, { courseDone, grammarDone }: RouteProgress): Route {
  const { course, plan, lessons, units, grammar } = route;
  const isDone = (lesson: CoursePlanLesson) =>
    lesson.kind === 'grammar' ? grammarDone.has(lesson.pointId) : courseDone.has(lesson.id);
  // The level is stored only on the device where it was chosen; on others the finished lessons show where to go on.
  const startUnit = Math.max(starterStartUnit(course), plan ? 0 : reachedUnit(units, courseDone));
  const ahead = units.filter(({ order }) => order >= startUnit).flatMap((unit) => unit.lessons);
  const isOpen = (lesson: CoursePlanLesson) => !isDone(lesson);
  const current = ahead.find(isOpen) ?? lessons.find(isOpen) ?? lessons[0];
  // Only new learners are told what they skip.
  const isNew = courseDone.size === 0 && grammarDone.size === 0;

  const shown = units.map((unit): StarterRouteUnit => {
    const skipped = isNew && unit.order < startUnit;
    const doneCount = skipped ? unit.lessons.length : unit.lessons.filter(isDone).length;
    const isWhole = doneCount === unit.lessons.length;
    const holdsCurrent = current !== undefined && unit.lessons.includes(current);
    const status = skipped ? 'skipped' : isWhole ? 'done' : holdsCurrent ? 'current' : 'available';
    return { ...unit, kind: 'course', skipped, doneCount, status };
  });
  const path = fuseQuestPath(
    shown,
    grammar,
    ({ stage }) => stage,
    ({ key }) => key,
  );
  const nodes = path.map((node): StarterRouteNode => {
    if (node.kind === 'course') return node.course;
    const { unit, points } = node.unit;
    const doneCount = points.filter(({ id }) => grammarDone.has(id)).length;
    const isWhole = points.length > 0 && doneCount === points.length;
    return { ...node, unit, points, doneCount, status: isWhole ? 'done' : 'available' };
  });

  const place = new Map(lessons.map((lesson, i) => [lesson, i + 1]));
  const done = lessons.filter(isDone).length;
  const isThrough = done === lessons.length;
  const stages = [...new Set(lessons.map(({ stage }) => stage))].sort();
  return {
    nodes,
    current,
    number: (current && place.get(current)) ?? 1,
    done,
    total: lessons.length,
    isThrough,
    startUnit,
    skippedLessons: shown.filter(({ skipped }) => skipped).flatMap((unit) => unit.lessons).length,
    stages: stages.map((stage) => {
      const own = lessons.filter((lesson) => lesson.stage === stage);
      // After the last lesson the route begins again with the first, and all stages count as done.
      const now = isThrough ? Number.POSITIVE_INFINITY : (current?.stage ?? 0);
      return {
        stage,
        state: stage < now ? 'done' : stage === now ? 'current' : 'later',
        share: own.filter(isDone).length / own.length,
      };
    }),
    numberOf: (lesson) => place.get(lesson) ?? 1,
    isDone,
  };
}
