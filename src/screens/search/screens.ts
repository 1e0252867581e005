import { getLearningLanguage } from '../../core/learningLanguage';
import type { ScreenLoaders } from '../../core/screenLoaders';

/** The built-in lessons are found beside the words; without them the search still finds those. */
async function withLessons<Screen>(screen: Promise<Screen>): Promise<Screen> {
  const language = getLearningLanguage();
  await Promise.allSettled([
    import('../../courses/starter/search').then((course) => course.loadStarterSearch(language)),
    import('../../courses/specialty/search').then((course) => course.loadSpecialtySearch(language)),
    import('../../courses/scenario/search').then((course) => course.loadScenarioSearch(language)),
  ]);
  return screen;
}

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  Search: () => withLessons(import('./DictionaryScreen').then((file) => file.DictionaryScreen)),
  GlobalSearch: () => import('./GlobalSearchScreen').then((file) => file.GlobalSearchScreen),
  WordDetail: () => import('./WordDetailScreen').then((file) => file.WordDetailScreen),
};
