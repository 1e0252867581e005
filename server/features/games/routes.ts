import type { Routes } from '../../router';
import * as results from './results';
import * as words from './words';

export const routes: Routes = {
  'POST /api/words/eliminate/words': words.round,
  'POST /api/words/origami/words': words.round,
  'POST /api/words/typing/words': words.today,
  'POST /api/words/write/today-plan-words': words.today,
  'POST /api/words/eliminate/submit': results.eliminate,
  'POST /api/words/word-match/submit': results.match,
  'POST /api/words/typing/submit': results.typing,
  'POST /api/words/write/submit': results.write,
  'POST /api/words/origami/submit': results.origami,
};
