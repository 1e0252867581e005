import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  Flip: () => import('./flip/FlipScreen').then((file) => file.FlipScreen),
  QuickBrowse: () => import('./browse/QuickBrowseScreen').then((file) => file.QuickBrowseScreen),
};
