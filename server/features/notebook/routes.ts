import type { Routes } from '../../router';
import * as entries from './entries';

export const routes: Routes = {
  'POST /api/notebook/entries/list': entries.list,
  'GET /api/notebook/entries/word/{wordId}': entries.ofWord,
  'PATCH /api/notebook/entries/{id}/note': entries.changeNote,
  'DELETE /api/notebook/entries/{id}': entries.remove,
};
