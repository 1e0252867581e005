import type { Routes } from '../../router';
import * as activeBook from './activeBook';
import * as browse from './browse';
import * as catalogue from './catalogue';
import * as library from './library';
import * as libraryWords from './libraryWords';
import * as wrongAnswers from './wrongAnswers';

export const routes: Routes = {
  'POST /api/settings/languages/books': catalogue.list,
  'POST /api/book/overview': catalogue.overview,
  'POST /api/book/user-books': catalogue.userBooks,
  'POST /api/user/active-book/get': activeBook.read,
  'POST /api/user/active-book': activeBook.choose,
  'POST /api/words/vocabulary/get-vocabulary-book': activeBook.readLegacy,
  'POST /api/words/vocabulary/browse': browse.browse,
  'POST /api/words/vocabulary/quick-browse': browse.quickBrowse,
  'POST /api/words/vocabulary/quick-browse/mastery': browse.setMastery,
  'GET /api/book/library/overview': library.overview,
  'GET /api/book/library/detail': library.detail,
  'POST /api/book/library/reset': library.reset,
  'GET /api/book/library/words': libraryWords.list,
  'POST /api/book/library/words/action': libraryWords.act,
  'POST /api/book/list': wrongAnswers.list,
  'POST /api/book/stats': wrongAnswers.stats,
  'POST /api/book/wrong-practice-queue': wrongAnswers.practiceQueue,
  'POST /api/words/wrong-answers/detail': wrongAnswers.detail,
  'POST /api/words/wrong-answers/history': wrongAnswers.history,
  'POST /api/words/vocabulary/known/add': wrongAnswers.markKnown,
  'POST /api/words/vocabulary/difficult/add': wrongAnswers.markDifficult,
};
