/*
 * Takes the section, lesson and step from the route and hands them to `LessonPage`, which passes
 * the open lesson on to `SpanishLesson`. That component adds the texts, the accent and the group
 * name of the Spanish course before `LessonRunner` takes over.
 */
import { useRoute } from '@react-navigation/native';
import type { AcademyRoutes } from '../../../core/routes';
import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LessonPage, type OpenLesson } from '../lesson/LessonPage';
import { LessonRunner } from '../lesson/LessonRunner';
import { SpanishAcademyPane } from './SpanishAcademyPane';
import { sectionAccent } from './section';
import { useSpanishTexts } from './useSpanishTexts';

/** One lesson of the Spanish academy. If it does not exist, its section is shown instead. */
export function SpanishAcademyLessonScreen() {
  const { section, lessonId, step } = useRoute().params as AcademyRoutes['SpanishAcademyLesson'];
  return (
    <LessonPage
      // A lesson chosen in that section opens on this same page.
      key={lessonId}
      language="es"
      lessonId={lessonId}
      step={step}
      missing={<SpanishAcademyPane pane={section as AcademyPaneKey} bottomPad={0} />}
    >
      {(open) => <SpanishLesson {...open} />}
    </LessonPage>
  );
}

/**
 * A component of its own because it calls hooks, which a plain function given as children should
 * not do.
 */
function SpanishLesson(open: OpenLesson) {
  const { colors } = useAppTheme();
  const { labels, titles, scenarioThemes } = useSpanishTexts();
  const { section, level = '', themeID } = open.about;
  // Only scenario lessons are grouped by theme, and the section title stands in when no theme has
  // this id. Other lessons are grouped by their level.
  const theme = scenarioThemes.find(({ id }) => id === themeID);
  return (
    <LessonRunner
      {...open}
      language="es"
      group={section === 'scenario' ? (theme?.title ?? titles.scenario) : level}
      texts={labels}
      accent={sectionAccent(section, colors)}
      fill={colors.accent}
      triesAfter="quiz"
      nextTestID="spanish-lesson-next"
    />
  );
}
