import type { Routes } from '../../router';
import * as guides from './guides';

export const routes: Routes = {
  'GET /api/user/guide-status': guides.status,
  'POST /api/user/guide-status': guides.complete,
};
