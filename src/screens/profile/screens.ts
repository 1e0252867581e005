import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  ProfileIndex: () => import('./ProfileScreen').then((file) => file.ProfileScreen),
  ProfileSettings: () => import('./account/ProfileSettingsScreen').then((file) => file.ProfileSettingsScreen),
  AuthorizedDevices: () =>
    import('./devices/AuthorizedDevicesScreen').then((file) => file.AuthorizedDevicesScreen),
  Settings: () => import('./settings/AppSettingsScreen').then((file) => file.AppSettingsScreen),
  Wallpaper: () => import('./settings/WallpaperSettingsScreen').then((file) => file.WallpaperSettingsScreen),
};
