import { useMemo } from 'react';
import type { UiLocale } from '../../../core/language';
import type { GrammarFavorite } from '../../../courses/grammar/favorites';
import { useGrammarTree } from '../../../lessons/grammar/useGrammar';

export type ShownFavorite = GrammarFavorite & { contentLocale?: UiLocale };

/** Tells of the chapters as the library does now: since they were saved, the interface language may have changed. */
export function useCurrentTexts(favorites: readonly GrammarFavorite[]): ShownFavorite[] {
  const { data: library } = useGrammarTree();
  return useMemo(() => {
    const topics = (library ?? []).flatMap(({ subcategories }) => subcategories ?? []);
    const chapters = new Map(
      topics.flatMap((topic) => topic.chapters ?? []).map((chapter) => [chapter.id, chapter]),
    );
    return favorites.map((favorite) => {
      const chapter = chapters.get(favorite.id);
      if (!chapter) return favorite;
      const { title, summary = null, contentLocale } = chapter;
      return { ...favorite, title, summary, contentLocale };
    });
  }, [favorites, library]);
}
