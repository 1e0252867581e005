import type { StarterLessonFile } from '../../src/data/starterFile';

/** Under which texts a lesson is found besides its titles, by its id: what it explains and what it teaches. */
export const starterTexts = (lessons: readonly StarterLessonFile[]): Record<string, string[]> =>
  Object.fromEntries(
    lessons.map(({ id, explanation, words = [], studyItems }) => {
      const texts = [
        explanation?.zh ?? '',
        explanation?.en ?? '',
        ...words.flatMap(({ token, meaning }) => [token, meaning.zh, meaning.en]),
        ...studyItems.flatMap(({ front, meaning }) => [front, meaning.zh, meaning.en]),
      ];
      return [id, [...new Set(texts)].filter(Boolean)];
    }),
  );
