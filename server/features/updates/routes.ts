import type { Routes } from '../../router';
import * as releases from './releases';

export const routes: Routes = {
  'GET /api/app/releases/latest': releases.latest,
};
