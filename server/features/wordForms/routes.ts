import type { Routes } from '../../router';
import * as wordForms from './wordForms';

export const routes: Routes = {
  'POST /api/learn/transform/list': wordForms.list,
};
