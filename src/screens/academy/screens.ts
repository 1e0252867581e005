import type { ScreenLoaders } from '../../core/screenLoaders';
import { fetchOutline } from '../../courses/fetchOutline';

/** What lists lessons has their titles from its first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  // Without them the panes say so themselves, and try again.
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
