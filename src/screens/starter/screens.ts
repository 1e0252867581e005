import { getLearningLanguage } from '../../core/learningLanguage';
import type { ScreenLoaders } from '../../core/screenLoaders';
import { loadStarterCourse } from '../../courses/starter/course';

/** What lists lessons has their titles from its first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  await loadStarterCourse(getLearningLanguage());
  return screen;
}

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  StarterCourseLesson: () =>
    import('./lesson/StarterCourseLessonScreen').then((file) => file.StarterCourseLessonScreen),
  CourseHandwriting: () =>
    import('./handwriting/CourseHandwritingScreen').then((file) => file.CourseHandwritingScreen),
  StarterStageLessons: () =>
    withOutline(import('./stage/StarterStageLessonsScreen').then((file) => file.StarterStageLessonsScreen)),
  StarterTrackSelect: () =>
    withOutline(import('./goal/StarterTrackSelectScreen').then((file) => file.StarterTrackSelectScreen)),
};
