import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  KoreanSpecialtyLesson: () =>
    import('./lesson/KoreanSpecialtyLessonScreen').then((file) => file.KoreanSpecialtyLessonScreen),
  ThaiPracticePilot: () =>
    import('./pilot/ThaiPracticePilotScreen').then((file) => file.ThaiPracticePilotScreen),
  ThaiPracticePilotUnit: () =>
    import('./pilot/ThaiPracticePilotUnitScreen').then((file) => file.ThaiPracticePilotUnitScreen),
  ThaiPracticePilotDiagnostics: () =>
    import('./pilot/ThaiPracticePilotDiagnosticsScreen').then(
      (file) => file.ThaiPracticePilotDiagnosticsScreen,
    ),
};
