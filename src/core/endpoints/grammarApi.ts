/*
 * Walks the grammar course from the broadest level down and records progress, with a POST for
 * reads as well as writes. A category id leads to its subcategories, a subcategory id to chapter
 * references, and a chapter id to the chapter itself.
 */
import { apiClient } from '../api/apiClient';
import type {
  GrammarCategory,
  GrammarChapter,
  GrammarChapterRef,
  GrammarProgress,
  GrammarSubcategory,
} from '../records/grammar';

/**
 * Without a type argument the data is `unknown`, so callers must check it before use.
 */
const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/learn/grammar/${path}`, body);

export const grammarApi = {
  listCategories: (languageCode: string) => post<GrammarCategory[]>('categories', { languageCode }),
  listSubcategories: (categoryId: string) => post<GrammarSubcategory[]>('subcategories', { categoryId }),
  listChapters: (subcategoryId: string) => post<GrammarChapterRef[]>('chapters', { subcategoryId }),
  getChapter: (id: string) => post<GrammarChapter>('chapter', { id }),
  getCategoryTree: (languageCode: string) => post<GrammarCategory[]>('tree', { languageCode }),
  addChapterClicks: (id: string) => post('chapter/clicks', { id }),
  completeChapter: (chapterId: string, languageCode: string) =>
    post('chapter/complete', { chapterId, languageCode }),
  getStudyProgress: (languageCode: string) => post<GrammarProgress>('progress', { languageCode }),
  // `post` requires a body, hence the empty object.
  getAllLanguagesProgress: () => post('progress/all', {}),
};
