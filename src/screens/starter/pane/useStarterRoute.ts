import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { readGrammarDone } from '../../../courses/grammarDone';
import { resolveCourseTrack } from '../../../courses/starter/goals';
import type { CoursePlanLesson } from '../../../courses/starter/koreanPlan';
import { readCourseDone, readCourseTrack } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useKoreanStarterProgressSync } from '../useKoreanStarterProgressSync';
import { useStarterCourse } from '../useStarterCourse';
import { routeCourse, starterRoute } from './route';

/** The course with the learner's marks. They change at once, wherever a lesson was finished. */
export function useStarterRoute() {
  const language = useLearningLanguage();
  const { locale } = useUiLocale();
  const { navigate } = useNavigation();
  const changes = useKoreanStarterProgressSync(language);

  const course = useStarterCourse();
  const fixed = useMemo(() => course && routeCourse(course, locale), [course, locale]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the marks are read again after each change
  const progress = useMemo(
    () => ({ courseDone: readCourseDone(language), grammarDone: readGrammarDone(language) }),
    [language, changes],
  );
  const route = useMemo(() => fixed && starterRoute(fixed, progress), [fixed, progress]);
  if (!fixed || !route) return null;

  const activeTrack = () => resolveCourseTrack(fixed.course, readCourseTrack(language));
  return {
    ...fixed,
    ...route,
    ...progress,
    activeTrack,
    open(lesson: CoursePlanLesson | undefined) {
      if (lesson?.kind === 'grammar') navigate('StarterGrammarLesson', { lessonId: lesson.id });
      else if (lesson) navigate('StarterCourseLesson', { lessonId: lesson.id, track: activeTrack() });
    },
  };
}

export type StarterRoute = NonNullable<ReturnType<typeof useStarterRoute>>;
