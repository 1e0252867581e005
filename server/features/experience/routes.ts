import type { Routes } from '../../router';
import * as points from './points';

export const routes: Routes = {
  'GET /api/user/xp': points.read,
  'POST /api/user/xp': points.add,
};
