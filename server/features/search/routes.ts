import type { Routes } from '../../router';
import * as search from './search';
import * as wordDetail from './wordDetail';

export const routes: Routes = {
  'POST /api/learn/search/words': search.words,
  'POST /api/search/words': search.words,
  'GET /api/search/words': search.words,
  'POST /api/learn/search/unified': search.unified,
  'POST /api/learn/search/hit': search.recordHit,
  'POST /api/learn/search/trending': search.trending,
  'POST /api/learn/search/daily-pick': search.dailyPick,
  'POST /api/learn/search/resolve-meaning': search.resolveMeaning,
  'GET /api/learn/search/word/{id}': wordDetail.read,
};
