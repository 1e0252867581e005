import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  AcademyHome: () => import('./home/AcademyHomeScreen').then((file) => file.AcademyHomeScreen),
  MultilingualAcademyLesson: () =>
    import('./multilingual/MultilingualAcademyLessonScreen').then(
      (file) => file.MultilingualAcademyLessonScreen,
    ),
};
