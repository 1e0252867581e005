import type { UiLocale } from '../language';
import type { InlineLookup } from './word';

interface Told {
  /** The interface language that its texts are in, if not Chinese. */
  contentLocale?: UiLocale;
}

/** A chapter as the tree and the lists hold it. */
export interface GrammarChapterRef extends Told {
  id: string;
  /** Joined by commas. */
  tags?: string;
  title: string;
  titleEn?: string;
  titleJa?: string;
  summary?: string;
  sortOrder?: number;
  difficulty?: string;
  subcategoryId: string;
}

export interface GrammarSubcategory extends Told {
  id: string;
  icon?: string | null;
  name: string;
  nameEn?: string;
  nameJa?: string;
  sortOrder: number;
  categoryId: string;
  description?: string;
  /** Only in the tree. */
  chapters?: GrammarChapterRef[];
}

export interface GrammarCategory extends Told {
  id: string;
  icon?: string | null;
  name: string;
  nameEn?: string;
  nameJa?: string;
  sortOrder: number;
  description?: string;
  languageCode?: string;
  subcategories?: GrammarSubcategory[];
}

export interface GrammarChapter extends Told {
  id?: string;
  title: string;
  titleEn?: string;
  summary?: string;
  difficulty?: string;
  subcategoryId: string;
  /** A lesson as JSON text, markdown or HTML. */
  content: string;
  inlineLookups?: InlineLookup[];
}

export interface GrammarProgress {
  completedChapterIds: string[];
  totalCompleted: number;
}
