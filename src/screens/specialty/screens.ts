import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  KoreanSpecialtyLesson: () =>
    import('./lesson/KoreanSpecialtyLessonScreen').then((file) => file.KoreanSpecialtyLessonScreen),
};
