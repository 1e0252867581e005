import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  Search: () => import('./DictionaryScreen').then((file) => file.DictionaryScreen),
  GlobalSearch: () => import('./GlobalSearchScreen').then((file) => file.GlobalSearchScreen),
  WordDetail: () => import('./WordDetailScreen').then((file) => file.WordDetailScreen),
};
