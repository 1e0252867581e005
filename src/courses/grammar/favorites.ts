import * as v from 'valibot';
import { storage } from '../../core/storage/storage';
import { readJson, writeJson } from '../../core/storage/storedJson';

const favorite = v.object({
  id: v.string(),
  title: v.string(),
  difficulty: v.nullable(v.string()),
  summary: v.nullable(v.string()),
  /** An ISO time in UTC. */
  bookmarkedAt: v.string(),
});
export type GrammarFavorite = v.InferOutput<typeof favorite>;

export const grammarFavoritesKey = (language: string) =>
  `academy:grammar-favorites:${language.toLowerCase()}`;

/** The bookmarked chapters, the newest first. They stay on the device. */
export function readGrammarFavorites(language: string): GrammarFavorite[] {
  if (storage.getItem(grammarFavoritesKey(language)) === null) return [];
  const { success, output } = v.safeParse(v.array(favorite), readJson(grammarFavoritesKey(language)));
  if (!success) return [];
  return output.sort((a, b) =>
    a.bookmarkedAt < b.bookmarkedAt ? 1 : a.bookmarkedAt > b.bookmarkedAt ? -1 : 0,
  );
}

export const isGrammarFavorite = (language: string, chapterId: string): boolean =>
  readGrammarFavorites(language).some(({ id }) => id === chapterId);

type Chapter = Pick<GrammarFavorite, 'id' | 'title'> & Partial<GrammarFavorite>;

/** Bookmarks a chapter, or takes its bookmark away. A button names which of them it said: another tab may have done it. */
export function toggleGrammarFavorite(
  language: string,
  chapter: Chapter,
  isSaved = !isGrammarFavorite(language, chapter.id),
): GrammarFavorite[] {
  const { id, title, difficulty = null, summary = null } = chapter;
  const bookmarkedAt = chapter.bookmarkedAt ?? new Date().toISOString();
  const others = readGrammarFavorites(language).filter((other) => other.id !== id);
  const list = isSaved ? [{ id, title, difficulty, summary, bookmarkedAt }, ...others] : others;
  writeJson(grammarFavoritesKey(language), list);
  return list;
}
