import type { Routes } from '../../router';
import * as library from './library';
import * as progress from './progress';

export const routes: Routes = {
  'POST /api/learn/grammar/categories': library.categories,
  'POST /api/learn/grammar/tree': library.tree,
  'POST /api/learn/grammar/subcategories': library.subcategories,
  'POST /api/learn/grammar/chapters': library.chapters,
  'POST /api/learn/grammar/chapter': library.chapter,
  'POST /api/learn/grammar/progress': progress.read,
  'POST /api/learn/grammar/chapter/complete': progress.complete,
};
