import { getLearningLanguage } from '../../core/learningLanguage';
import type { ScreenLoaders } from '../../core/screenLoaders';
import { loadPracticalCourse } from '../../courses/scenario/catalog';

/** The titles are there from the first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  await loadPracticalCourse(getLearningLanguage());
  return screen;
}

export const screens: ScreenLoaders = {
  PracticalCourse: () =>
    withOutline(import('./theme/PracticalCourseThemeScreen').then((file) => file.PracticalCourseThemeScreen)),
  PracticalCourseLesson: () =>
    withOutline(
      import('./lesson/PracticalCourseLessonScreen').then((file) => file.PracticalCourseLessonScreen),
    ),
  ScenarioGate: () =>
    withOutline(import('./gate/ScenarioGateScreen').then((file) => file.ScenarioGateScreen)),
};
