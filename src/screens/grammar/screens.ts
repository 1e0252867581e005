import type { ScreenLoaders } from '../../core/screenLoaders';
import { fetchOutline } from '../../courses/fetchOutline';

/** Loads the titles first, so that lists of chapters have them from the first frame on. */
async function withOutline<Screen>(screen: Promise<Screen>): Promise<Screen> {
  // Without the titles the pages show the failure themselves, and try again.
  await fetchOutline('grammar').catch(() => {});
  return screen;
}

export const screens: ScreenLoaders = {
  StarterGrammarLesson: () =>
    import('./lesson/KoreanGrammarLessonRunner').then((file) => file.KoreanGrammarLessonRunner),
  Grammar: () => withOutline(import('./library/GrammarScreen').then((file) => file.GrammarScreen)),
  GrammarSub: () => withOutline(import('./library/GrammarSubScreen').then((file) => file.GrammarSubScreen)),
  GrammarChapters: () =>
    withOutline(import('./library/GrammarChaptersScreen').then((file) => file.GrammarChaptersScreen)),
  GrammarReader: () => import('./reader/GrammarReaderScreen').then((file) => file.GrammarReaderScreen),
  GrammarPractice: () =>
    import('./practice/GrammarPracticeScreen').then((file) => file.GrammarPracticeScreen),
  GrammarFavorites: () =>
    import('./favorites/GrammarFavoritesScreen').then((file) => file.GrammarFavoritesScreen),
};
