import { getLearningLanguage } from '../../core/learningLanguage';
import type { ScreenLoaders } from '../../core/screenLoaders';

/** The built-in lessons are found beside the words; without them the search still finds those. */
async function withLessons<Screen>(screen: Promise<Screen>): Promise<Screen> {
  const [{ loadStarterSearch }, { loadSpecialtySearch }] = await Promise.all([
    import('../../courses/starter/search'),
    import('../../courses/specialty/search'),
  ]);
  const language = getLearningLanguage();
  await Promise.allSettled([loadStarterSearch(language), loadSpecialtySearch(language)]);
  return screen;
}

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  Search: () => withLessons(import('./DictionaryScreen').then((file) => file.DictionaryScreen)),
  GlobalSearch: () => import('./GlobalSearchScreen').then((file) => file.GlobalSearchScreen),
  WordDetail: () => import('./WordDetailScreen').then((file) => file.WordDetailScreen),
};
