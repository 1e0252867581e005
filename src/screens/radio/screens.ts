import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  Radio: () => import('./RadioScreen').then((file) => file.RadioScreen),
};
