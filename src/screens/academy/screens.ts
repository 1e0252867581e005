import type { ScreenLoaders } from '../../core/screenLoaders';
import { fetchOutline } from '../../courses/fetchOutline';

/** Loads the titles first, so that lists of lessons have them from the first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  // Without the titles the panes show the failure themselves, and try again.
  await Promise.all([fetchOutline('academy'), fetchOutline('starter')]).catch(() => {});
  return screen;
}

export const screens: ScreenLoaders = {
  AcademyHome: () => withOutline(import('./home/AcademyHomeScreen').then((file) => file.AcademyHomeScreen)),
  SpanishAcademyLesson: () =>
    import('./spanish/SpanishAcademyLessonScreen').then((file) => file.SpanishAcademyLessonScreen),
  MultilingualAcademyLesson: () =>
    import('./multilingual/MultilingualAcademyLessonScreen').then(
      (file) => file.MultilingualAcademyLessonScreen,
    ),
};
