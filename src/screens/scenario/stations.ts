import { contentTypeTitle, isThemeLearnable, learnableThemes } from '../../courses/scenario/catalog';
import { scenarioGates } from '../../courses/scenario/gates';
import { completedLessonIds } from '../../courses/scenario/progress';
import type { PracticalLessonOutline } from '../../courses/scenario/records';
import type { Translate } from '../../i18n/uiLocale';
import type { ScenarioRouteStation } from './route/routeModel';
import type { PracticalCourseProgress } from './usePracticalCourseProgress';

/** Lessons of the Spanish academy only have a time. */
const metaOf = ({ minutes, contentType, difficulty }: PracticalLessonOutline, t: Translate): string =>
  minutes === undefined
    ? `${contentTypeTitle(contentType, t)} · ${difficulty}`
    : t('academy.estimatedMinutes', { n: minutes });

/** The themes as lines of the map, with the learner's progress: first the open ones, then the announced ones. */
export function stationsOf(
  { catalog }: PracticalCourseProgress,
  passed: ReadonlySet<string>,
  t: Translate,
): ScenarioRouteStation[] {
  if (!catalog) return [];
  const { languageCode, contentLocale, themes } = catalog;
  const gates = new Map(scenarioGates(languageCode, contentLocale).map((gate) => [gate.stationID, gate]));
  const announced = themes.filter((theme) => !isThemeLearnable(theme));
  return [...learnableThemes(catalog), ...announced].map((theme) => {
    const { id, title, subtitle } = theme;
    const gate = gates.get(id);
    const done = isThemeLearnable(theme) ? completedLessonIds(theme) : new Set<string>();
    return {
      id,
      title,
      subtitle,
      planned: !isThemeLearnable(theme),
      stages: theme.stages.map((stage) => ({
        id: stage.id,
        title: stage.title,
        goal: stage.goal,
        lessons: stage.lessons.map((lesson) => ({
          id: lesson.id,
          title: lesson.title,
          meta: metaOf(lesson, t),
          done: done.has(lesson.id),
          isOfAcademy: lesson.minutes !== undefined,
        })),
      })),
      gate: gate && { title: gate.title, goal: gate.goal, passed: passed.has(id) },
    };
  });
}
