import { useQuery } from '@tanstack/react-query';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { builtInContent } from '../../../core/queries/freshness';
import {
  getStarterCourse,
  loadCourseLesson,
  loadLessonGoals,
  loadStarterCourse,
  loadTrackGuidance,
} from '../../../courses/starter/course';
import { resolveCourseTrack } from '../../../courses/starter/goals';
import { useUiLocale } from '../../../i18n/uiLocale';

/** A lesson of the starter course in the interface language; null when there is none of this name. */
export function useCourseLesson(lessonId: string, wantedTrack?: string) {
  const language = useLearningLanguage();
  const { locale } = useUiLocale();
  const writing = useCantoneseContentPreference();
  return useQuery({
    queryKey: ['starter-lesson', language, lessonId, wantedTrack, locale, writing],
    queryFn: async () => {
      await loadStarterCourse(language);
      const course = getStarterCourse(language, locale);
      if (!course?.lessons.some(({ id }) => id === lessonId)) return null;
      const track = resolveCourseTrack(course, wantedTrack);
      const [lesson, guidance] = await Promise.all([
        loadCourseLesson(language, lessonId, locale).then((own) =>
          // Without its written questions a lesson still has those that are made of its scene.
          loadLessonGoals(language, own).catch(() => own),
        ),
        loadTrackGuidance(language, track, locale),
      ]);
      return { course, lesson, track, guidance };
    },
    // While another language is fetched, the lesson stays in the former one.
    placeholderData: (former) => former,
    ...builtInContent,
  });
}
