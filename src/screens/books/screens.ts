import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  CustomBooks: () => import('./custom/CustomBooksScreen').then((file) => file.CustomBooksScreen),
  Library: () => import('./library/LibraryScreen').then((file) => file.LibraryScreen),
  LibraryBook: () => import('./library/book/LibraryBookScreen').then((file) => file.LibraryBookScreen),
  LibraryWords: () => import('./library/words/LibraryWordsScreen').then((file) => file.LibraryWordsScreen),
  WordBooks: () => import('./wrongBook/WordBooksScreen').then((file) => file.WordBooksScreen),
};
