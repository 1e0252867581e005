import type { Routes } from '../../router';
import * as progress from './progress';

export const routes: Routes = {
  'POST /api/learn/academy/progress/sync': progress.sync,
  'GET /api/learn/academy/progress': progress.read,
};
