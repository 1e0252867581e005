import type { Routes } from '../../router';
import * as customBooks from './customBooks';
import * as customExport from './customExport';
import * as customWords from './customWords';

export const routes: Routes = {
  'POST /api/words/custom-books/list': customBooks.list,
  'POST /api/words/custom-books': customBooks.create,
  'PUT /api/words/custom-books/{bookId}': customBooks.change,
  'DELETE /api/words/custom-books/{bookId}': customBooks.remove,
  'POST /api/words/custom-books/stats': customBooks.stats,
  'POST /api/words/custom-books/collect/check': customBooks.whereCollected,
  'POST /api/words/custom-books/collect': customWords.collect,
  'DELETE /api/words/custom-books/collect': customWords.remove,
  'POST /api/words/custom-books/search': customWords.searchDictionary,
  'POST /api/words/custom-books/words/list': customWords.list,
  'POST /api/words/custom-books/{bookId}/words': customWords.add,
  'PUT /api/words/custom-books/{bookId}/words/{wordId}': customWords.rateWord,
  'DELETE /api/words/custom-books/{bookId}/words/{wordId}': customWords.remove,
  'POST /api/words/custom-books/{bookId}/words/batch-delete': customWords.remove,
  'POST /api/words/custom-books/{bookId}/export': customExport.exportBook,
};
