import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  QuickBrowse: () => import('./browse/QuickBrowseScreen').then((file) => file.QuickBrowseScreen),
  Game: () => import('./frame/GameScreen').then((file) => file.GameScreen),
};
