import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  Flip: () => import('./flip/FlipScreen').then((file) => file.FlipScreen),
  Game: () => import('./frame/GameScreen').then((file) => file.GameScreen),
  QuickBrowse: () => import('./browse/QuickBrowseScreen').then((file) => file.QuickBrowseScreen),
  Transform: () => import('./forms/TransformScreen').then((file) => file.TransformScreen),
};
