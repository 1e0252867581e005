import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  ProfileIndex: () => import('./ProfileScreen').then((file) => file.ProfileScreen),
  ProfileSettings: () => import('./account/ProfileSettingsScreen').then((file) => file.ProfileSettingsScreen),
  AuthorizedDevices: () =>
    import('./devices/AuthorizedDevicesScreen').then((file) => file.AuthorizedDevicesScreen),
  Settings: () => import('./settings/AppSettingsScreen').then((file) => file.AppSettingsScreen),
  Achievements: () => import('./stickers/AchievementsScreen').then((file) => file.AchievementsScreen),
  LearningReport: () => import('./reports/LearningReportScreen').then((file) => file.LearningReportScreen),
  Progress: () => import('./reports/ProgressScreen').then((file) => file.ProgressScreen),
  Radar: () => import('./reports/AbilityRadarScreen').then((file) => file.AbilityRadarScreen),
  Experience: () => import('./experience/ExperienceScreen').then((file) => file.ExperienceScreen),
  LearningPath: () => import('./path/LearningPathScreen').then((file) => file.LearningPathScreen),
  Notebook: () => import('./notebook/NotebookScreen').then((file) => file.NotebookScreen),
  GrammarStudy: () => import('./grammar/GrammarStudyScreen').then((file) => file.GrammarStudyScreen),
  More: () => import('./more/ProfileMoreScreen').then((file) => file.ProfileMoreScreen),
  About: () => import('./about/AboutAppScreen').then((file) => file.AboutAppScreen),
  Contact: () => import('./about/ContactUsScreen').then((file) => file.ContactUsScreen),
  Wallpaper: () => import('./settings/WallpaperSettingsScreen').then((file) => file.WallpaperSettingsScreen),
};
