/*
 * Turns catalogue entries, in which everything but the id may be missing, into course records with
 * a name, a keyword list and a word count that is never below zero.
 */
import type { VocabularyCourse } from '../records/book';

/** A book as the public catalogue lists it. */
export interface CatalogEntry {
  id: string;
  bookName?: string;
  bookCover?: string;
  description?: string;
  keywords?: string[];
  wordCount?: number;
  seriesCode?: string;
  seriesName?: string;
  volumeName?: string;
  volumeOrder?: number;
}

/**
 * `||` treats an empty text like a missing one, so a blank name gets the fallback title and an
 * empty cover becomes undefined. The volume order is passed on untouched, so 0 survives.
 */
export const normalizePublicVocabularyCourses = (entries: CatalogEntry[]): VocabularyCourse[] =>
  entries.map((entry) => ({
    id: entry.id,
    course: entry.bookName?.trim() || '未命名词书',
    cover: entry.bookCover || undefined,
    description: entry.description || undefined,
    keywords: entry.keywords ?? [],
    totalWords: Math.max(0, entry.wordCount ?? 0),
    seriesCode: entry.seriesCode || undefined,
    seriesName: entry.seriesName || undefined,
    volumeName: entry.volumeName || undefined,
    volumeOrder: entry.volumeOrder,
  }));
