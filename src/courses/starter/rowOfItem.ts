import type { StarterLessonFile } from '../../data/starterFile';

/** What the lesson's sentences say of a word that it teaches. */
export const rowOfItem = (front: string, { words = [] }: StarterLessonFile) =>
  words.find(({ term }) => term === front) ??
  words.find(({ token }) => token.toLowerCase() === front.toLowerCase());
