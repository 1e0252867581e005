import type { ScreenLoaders } from '../../core/screenLoaders';
import { fetchOutline } from '../../courses/fetchOutline';

/** Loads the titles first, so that they are there from the first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  await fetchOutline('scenario');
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
