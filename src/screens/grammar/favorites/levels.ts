import type { GrammarFavorite } from '../../../courses/grammar/favorites';

export const ALL_LEVELS = 'all';

/** The levels that the list has, each with its number of chapters. */
export function levelsOf(favorites: readonly GrammarFavorite[]): [level: string, count: number][] {
  const levels = favorites.flatMap(({ difficulty }) => difficulty || []);
  return [...new Set(levels)].sort().map((level) => [level, levels.filter((one) => one === level).length]);
}
