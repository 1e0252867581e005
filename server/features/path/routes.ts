import type { Routes } from '../../router';
import * as path from './path';

export const routes: Routes = {
  'GET /api/learning-path/progress': path.progress,
  'GET /api/learning-path/{languageCode}': path.definition,
};
